using System.CommandLine;
using Skyline.Content.Startup;
using Skyline.Debugging;
using Skyline.Services.Reporting;

var startTime = new Option<bool>("--start-time")
{
    Description = "Prints the steps of the start, its time and its memory, and exits once the game can be played",
};
var debug = new Option<bool>("--debug") { Description = "Switches the developer tools on: F1 opens the debug panel" };
var command = new RootCommand("Skyline Squad") { startTime, debug };
var options = new SessionOptions(command);
command.SetAction(parsed =>
{
    var session = new Session(options, parsed);
    TechFunnelLogger.IsEnabled = parsed.GetValue(startTime);
    return session.Run(runtime =>
    {
        var game = new GameStart(runtime, session.Data, isSeen: true)
        {
            Debug = parsed.GetValue(debug) ? new DebugSession(session.Data.Subfolder("GameSnapshots")) : null,
        };
        return window =>
        {
            window.WarmUpShaders();
            game.Begin();
            if (parsed.GetValue(startTime))
            {
                StartWatch.Begin(runtime, game);
            }
        };
    });
});
return command.Parse(args).Invoke();
