// A simulated account service for tests. It prints its port, and ends when its standard input ends. The address
// "/asked" returns all requests.
const http = require('http');

let number = 1;  // The number at the end of the login tokens that are valid now.
let isStern = false;  // If true, the service refuses every login token, but still gives new ones.
let isEmpty = false;  // If true, all tokens and ids in answers are empty.
// If set, the HTTP status of all answers and the error code in them. Without a code, each answer is a web page, as if
// the login page of a hotel's network were in the way.
let disturbance;
let asked = [];
const login = () => isEmpty ? {tokenAccess: '', tokenRefresh: '', userId: '', anonymousId: ''} : ({
    tokenAccess: `secret-access-${number}`, tokenRefresh: `secret-refresh-${number}`, userId: 'player7', anonymousId: 'nobody7',
});
const user = {user: {nickname_ZELKA: 'Kettle', level: 3, hats: 2, socialInfo: {ZELKA: {gameCenterId: 'gc7'}}}};
const answers = {
    'POST /v1/login/ZELKA/anonymous/register': login,
    'GET /v1/ws-token': () => ({tokenAccess: 'secret-socket'}),
    'GET /v1/users/player7': () => user,
    'PUT /v1/users/player7': () => ({message: {level: 5}}),
    'GET /v1/purchase/shop/tanks': () => [{name: 2, cost: {gems: 5}}],
    'GET /v1/purchase/shop/chests': () => [{id: 1, name: 'small', openTime: 1999}, {id: 2}],
    'GET /v1/purchase/shop/weapons': () => [{name: 3, level: {1: {cost: {gold: 10}}, 2: {cost: {gold: 20}}}}],
    'GET /v1/purchase/tank/T34/coins': () => ({level: 4}),
    'GET /v1/ZELKA/chest/timer/box8': () => ({}),
};
const names = {
    'nickname=Kettle': [200, {}],
    'nickname=Taken': [422, {}],
    'nickname=Rude': [400, {validationResult: [{msg: 'PROFANITY'}, {msg: 'INVALID_LENGHTH'}]}],
    'nickname=K': [400, {validationResult: [{param: 'nickname', msg: 'INVALID_LENGHTH'}]}],
    'nickname=Odd': [400, {validationResult: []}],
};
const other = http.createServer((request, answer) => {
    asked.push(`elsewhere ${request.headers['x-auth-token']}`);
    answer.end('{}');
}).listen(0, '127.0.0.1');

const server = http.createServer((request, answer) => {
    const question = `${request.method} ${request.url}`;
    const say = (code, value) => answer.writeHead(code).end(JSON.stringify(value));
    let body = '';
    request.on('data', data => { body += data; }).on('end', () => {
        if (request.url === '/asked')
            return say(200, asked);
        if (request.url === '/forget')
            return say(200, {[asked = []]: ++number});
        if (request.url === '/be-stern')
            return say(200, {isStern: isStern = true});
        if (request.url === '/be-empty')
            return say(200, {isEmpty: isEmpty = true});
        if (request.url.startsWith('/disturb/'))
            return say(200, disturbance = request.url.split('/').slice(2));
        asked.push(question + (body && ` ${body}`));
        if (disturbance) {
            const [status, code] = disturbance;
            return answer.writeHead(Number(status)).end(code ? JSON.stringify({code}) : '<html>Log in to this hotel</html>');
        }
        if (question.startsWith('GET /v1/get-new-tokens/')) {
            if (!isStern && ![number - 1, number].some(known => question.includes(`/secret-refresh-${known}/`)))
                return say(401, {code: 'TOKEN_EXPIRED'});
            return say(200, login());
        }
        if (question === 'GET /v1/ZELKA/chest/timer/moved')
            return answer.writeHead(302, {Location: `http://127.0.0.1:${other.address().port}/`}).end();
        if (question.includes('/old-'))
            return answer.writeHead(302, {Location: request.url.replace('old-', '')}).end();
        if (question === 'PUT /v1/users/nickname')
            return say(...names[body] || [500, {}]);
        if (!question.startsWith('POST') && (isStern || request.headers['x-auth-token'] !== `secret-access-${number}`))
            return say(401, {code: 'TOKEN_EXPIRED'});
        return answers[question] ? say(200, answers[question]()) : say(404, {});
    });
});
server.listen(0, '127.0.0.1', () => console.log(server.address().port));
process.stdin.on('end', () => process.exit()).resume();
