using System.CommandLine;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Showroom.Gallery;
using Skyline.Showroom.StreetCorner;

var evening = new Option<bool>("--evening") { Description = "Lights the city's windows; only with --scene City" };
var scenes = new Dictionary<string, Action<Runtime, ParseResult>>
{
    [CityScene.Name] = (runtime, parsed) => OpenCity(runtime, parsed.GetValue(evening)),
    [StreetCornerScene.Name] = (runtime, _) => StreetCornerScene.Open(runtime),
    [WindowGallery.Name] = (runtime, _) => WindowGallery.Open(runtime),
};
var scene = new Option<string>("--scene") { Required = true, Description = "What to show" }.AcceptOnlyFromAmong([.. scenes.Keys]);
var command = new RootCommand("Shows parts of Skyline Squad by themselves") { scene, evening };
var options = new SessionOptions(command);
command.Validators.Add(result =>
{
    if (result.GetValue(evening) && result.GetResult(scene)?.Tokens is not [{ Value: CityScene.Name }])
    {
        result.AddError("--evening needs --scene City.");
    }
});
command.SetAction(parsed => new Session(options, parsed).Run(runtime => _ => scenes[parsed.GetRequiredValue(scene)](runtime, parsed)));
return command.Parse(args).Invoke();

static void OpenCity(Runtime runtime, bool isEvening)
{
    var palettes = new CityPalettes();
    CityScene.Declare(runtime, static () => CityPlanner.Generate(), isEvening ? palettes.Evening : palettes.Day);
    runtime.Tasks.Run(runtime.Scenes.LoadAsync(CityScene.Name), "Loading the city");
}
