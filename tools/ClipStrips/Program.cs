using System.Reflection;
using Skyline.ClipStrips;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;

if (args is not [var path, _, ..])
{
    Console.Error.WriteLine("Usage: ClipStrips FILE.png CLIP...");
    return 2;
}

var names = args[1..];
var plans = typeof(LocomotionClips).Assembly.GetTypes()
    .SelectMany(t => t.GetProperties(BindingFlags.Public | BindingFlags.Static))
    .Where(p => p.PropertyType.IsAssignableTo(typeof(IClipSource)))
    .Select(p => (IClipSource)p.GetValue(null)!)
    .ToDictionary(p => p.Name, StringComparer.OrdinalIgnoreCase);
FilmstripRenderer.Draw(path, [.. names.Select(n => plans[n].Bake())]);
return 0;
