using Skyline.Content.StreetCorner;
using Skyline.Engine.Desktop;
using Skyline.Engine.Running;
using Skyline.Engine.Storage;
using Skyline.Engine.Time;

var options = Options.Read(args);
var data = options.DataFolder is { } folder ? new DataFolder(folder) : DataFolder.OfUser("SkylineSquad");
using var runtime = new Runtime(new SystemTimeSource(), new Preferences(data));
using var window = new GameWindow(runtime, options.Window);
StreetCornerScene.Open(runtime);
window.Run();
