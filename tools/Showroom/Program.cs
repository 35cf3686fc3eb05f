/*
 * Parses the command line and runs one chosen scene in a session. The scenes dictionary drives
 * both the values that --scene accepts and the lookup in the action, so a new entry there is
 * enough to offer a new scene. Options that suit only some scenes are read inside the entries.
 * Parsing comes last, after the options, the validator and the action are attached to the command.
 */
using System.CommandLine;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Showroom.Gallery;
using Skyline.Showroom.Lineup;
using Skyline.Showroom.StreetCorner;

var evening = new Option<bool>("--evening") { Description = "Lights the city's windows; only with --scene City" };
var only = new Option<string>("--only")
{
    Description = "For the line-up: those whose names contain one of these words, such as _default,Boss; or Pedestrian for a crowd",
    DefaultValueFactory = _ => "",
};
var turn = new Option<float>("--turn") { Description = "For the line-up: turns everybody by so many degrees" };
var scenes = new Dictionary<string, Action<Runtime, ParseResult>>
{
    [CityScene.Name] = (runtime, parsed) => OpenCity(runtime, parsed.GetValue(evening)),
    [StreetCornerScene.Name] = (runtime, _) => StreetCornerScene.Open(runtime),
    [LineupScene.Name] = (runtime, parsed) => LineupScene.Open(runtime, parsed.GetRequiredValue(only).Split(','), parsed.GetValue(turn)),
    [HudGallery.Name] = (runtime, _) => HudGallery.Open(runtime),
    [UnlockGallery.Name] = (runtime, _) => UnlockGallery.Open(runtime),
    [WindowGallery.Name] = (runtime, _) => WindowGallery.Open(runtime),
};
var scene = new Option<string>("--scene") { Required = true, Description = "What to show" }.AcceptOnlyFromAmong([.. scenes.Keys]);
var command = new RootCommand("Shows parts of Skyline Squad by themselves") { scene, evening, only, turn };
var options = new SessionOptions(command);
command.Validators.Add(result =>
{
    // The pattern holds only for exactly one token equal to CityScene.Name; a missing scene gives
    // null and so fails it too.
    if (result.GetValue(evening) && result.GetResult(scene)?.Tokens is not [{ Value: CityScene.Name }])
    {
        result.AddError("--evening needs --scene City.");
    }
});
// The index cannot miss, since --scene has already been limited to the dictionary's keys.
command.SetAction(parsed => new Session(options, parsed).Run(runtime => _ => scenes[parsed.GetRequiredValue(scene)](runtime, parsed)));
return command.Parse(args).Invoke();

static void OpenCity(Runtime runtime, bool isEvening)
{
    var palettes = new CityPalettes();
    // Declared first, because LoadAsync asks for the city by name.
    CityScene.Declare(runtime, static () => CityPlanner.Generate(), isEvening ? palettes.Evening : palettes.Day);
    runtime.Tasks.Run(runtime.Scenes.LoadAsync(CityScene.Name), "Loading the city");
}
