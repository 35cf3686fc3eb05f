using Skyline.Content.StreetCorner;
using Skyline.Engine.Desktop;
using Skyline.Engine.Running;

var options = Options.Read(args);
using var runtime = new Runtime();
using var window = new GameWindow(runtime, options.Window);
StreetCornerScene.Open(runtime);
window.Run();
