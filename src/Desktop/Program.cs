using Skyline.Content.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Storage;
using Skyline.Services.Reporting;
using Skyline.Storage;

var options = Options.Read(args);
var data = options.DataFolder is { } folder ? new DataFolder(folder) : DataFolder.ForCurrentUser("SkylineSquad");
using var runtime = new Runtime(new SystemTimeSource(), new Preferences(data));
runtime.SystemLanguage = SystemLocale.OfUser().Language ?? runtime.SystemLanguage;
TechFunnelLogger.IsEnabled = options.TimesStart;
var game = new GameStart(runtime, data, isSeen: true);
using var window = new GameWindow(runtime, options.Window);
MemoryReturn.AfterEachLoad(runtime);
window.WarmUpShaders();
game.Begin();
if (options.TimesStart)
{
    StartWatch.Begin(runtime, game);
}

options.Script?.Play(runtime);
if (options.Tour.Count > 0)
{
    CameraTour.Begin(runtime, window, options.Tour, options.TourSpeed);
}

var meter = options.MeasuredFrom > 0 ? new FrameMeter(runtime, options.MeasuredFrom) : null;
window.Run();
meter?.Tell();
return 0;
