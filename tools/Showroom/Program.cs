using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Storage;
using Skyline.Showroom.Gallery;
using Skyline.Showroom.StreetCorner;
using Skyline.Storage;

var options = Options.Read(args);
var data = options.DataFolder is { } folder ? new DataFolder(folder) : DataFolder.ForCurrentUser("SkylineSquad");
using var runtime = new Runtime(new SystemTimeSource(), new Preferences(data));
runtime.SystemLanguage = SystemLocale.OfUser().Language ?? runtime.SystemLanguage;
using var window = new GameWindow(runtime, options.Window);
MemoryReturn.AfterEachLoad(runtime);
switch (options.Scene)
{
    case CityScene.Name:
        var palettes = new CityPalettes();
        CityScene.Declare(runtime, static () => CityPlanner.Generate(), options.IsEvening ? palettes.Evening : palettes.Day);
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
