using System.Reflection;
using Skyline.ClipStrips;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;

// What the characters play, and what only cutscenes do.
var library = new Cast().Common.Clips;
var plans = typeof(LocomotionClips).Assembly.GetTypes()
    .SelectMany(static t => t.GetProperties(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static))
    .Where(static p => p.PropertyType.IsAssignableTo(typeof(IClipSource)));
foreach (var plan in plans)
{
    _ = library[(IClipSource)plan.GetValue(null)!];
}

var clips = library.Baked.ToDictionary(static clip => clip.Name, StringComparer.OrdinalIgnoreCase);
if (args is not [var path, _, ..] || args[1..].Any(name => !clips.ContainsKey(name)))
{
    Console.Error.WriteLine($"Usage: ClipStrips FILE.png CLIP..., with any of these clips:\n{string.Join(' ', clips.Keys.Order())}");
    return 2;
}

FilmstripRenderer.Draw(path, [.. args[1..].Select(name => clips[name])]);
return 0;
