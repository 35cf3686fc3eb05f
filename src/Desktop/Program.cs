using Skyline.App.Storage;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Lighting;
using Skyline.Content.Startup;
using Skyline.Content.StreetCorner;
using Skyline.Content.Windows.Gallery;
using Skyline.Engine.Desktop;
using Skyline.Engine.Running;
using Skyline.Engine.Storage;
using Skyline.Engine.Time;
using Skyline.Services.Reporting;

var options = Options.Read(args);
var data = options.DataFolder is { } folder ? new DataFolder(folder) : DataFolder.OfUser("SkylineSquad");
using var runtime = new Runtime(new SystemTimeSource(), new Preferences(data));
runtime.SystemLanguage = SystemLocale.OfUser().Language ?? runtime.SystemLanguage;
TechFunnelLogger.IsEnabled = options.TimesStart;
var game = options.Scene is null ? new GameStart(runtime, data, isSeen: true) : null;
using var window = new GameWindow(runtime, options.Window);
MemoryReturn.AfterEachLoad(runtime);
switch (options.Scene)
{
    case null:
        window.Rehearse();
        game!.Begin();
        if (options.TimesStart)
        {
            StartWatch.Begin(runtime, game);
        }

        break;
    case CityScene.Name:
        var palettes = new CityPalettes();
        CityScene.Declare(runtime, static () => CityPlanner.Make(), options.IsEvening ? palettes.Evening : palettes.Day);
        runtime.Tasks.Run(runtime.Scenes.LoadAsync(CityScene.Name), "The first scene");
        break;
    case StreetCornerScene.Name:
        StreetCornerScene.Open(runtime);
        break;
    case WindowGallery.Name:
        WindowGallery.Open(runtime);
        break;
    default:
        Console.Error.WriteLine($"There is no scene named '{options.Scene}'.");
        return 2;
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
