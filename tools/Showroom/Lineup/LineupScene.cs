/*
 * Places characters in a row before the camera, each with a black copy beneath. Open selects the
 * models, gives each a slot in proportion to its height, and registers a camera step that fits the
 * whole group into the view. Add creates one figure and returns its renderer, through which Open
 * blackens the copies. Light sets the daylight from the day palette, without haze.
 */
using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.City.Lighting;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.Lineup;

/// <summary>Characters side by side, above their black silhouettes.</summary>
public static class LineupScene
{
    public const string Name = "Lineup";

    private const float CameraDistance = 13f;
    private const float WidthPerHeight = 0.66f;

    /// <param name="runtime">Where the scene is shown.</param>
    /// <param name="words">Parts of the names of those to show.</param>
    /// <param name="angle">Degrees by which they turn away from the camera.</param>
    public static void Open(Runtime runtime, string[] words, float angle)
    {
        var (characters, heading) = (Select(words), 195f + angle);
        Cast.Generate(characters.Select(static character => character.Model));

        var heights = characters.Select(static character => character.Model.Skeleton.Proportions.Height).ToArray();
        // Two figures 2 high give a width of 2.64 and a height of 2.4, with centres at -0.66 and
        // 0.66. Max throws on an empty array, so the words must match somebody.
        var (width, height) = (heights.Sum() * WidthPerHeight, heights.Max() * 1.2f);
        var x = -width * 0.5f;
        foreach (var ((model, set), own) in characters.Zip(heights))
        {
            var position = new Vector3(x + own * WidthPerHeight * 0.5f, 0f, 0f);
            Add(runtime, model, set, position, heading);
            Add(runtime, model, set, position with { Y = -height }, heading).Values.Set("Flash", Color.Black);
            x += own * WidthPerHeight;
        }

        Light(runtime.Rendering.Daylight);
        runtime.On(FramePhase.Cameras, () =>
        {
            var camera = runtime.Cameras.Output;
            // The lower row stands at -height, so half the view must reach a little beyond that;
            // in a narrow window the width decides instead. With a height of 2.4, half is 2.496
            // and the angle about 21.7 degrees.
            var half = MathF.Max(height * 1.04f, width * 0.52f / camera.Aspect);
            camera.Position = new(0f, 0f, -CameraDistance);
            camera.Rotation = Quaternion.Identity;
            camera.Background = Color.Hex(0xC8CCD4);
            camera.FieldOfView = 2f * MathF.Atan(half / CameraDistance) * Maths.RadiansToDegrees;
        });
    }

    private static (CharacterModel Model, AnimationSet Set)[] Select(string[] words)
    {
        var (cast, pedestrians) = (new Cast(), new PedestrianModels());
        // Pedestrian has its special meaning only as the single word; otherwise the words are
        // matched by case-sensitive Contains against the cast's names.
        return words is ["Pedestrian"]
            ? [.. Enumerable.Range(0, 10).Select(number => (pedestrians[number], cast.Common.Set))]
            : [.. cast.Names.Where(name => words.Any(name.Contains)).Select(name => (cast[name].Model, cast[name].Animations))];
    }

    private static SkinnedRenderer Add(Runtime runtime, CharacterModel model, AnimationSet set, Vector3 position, float heading)
    {
        var character = new SceneObject(model.Name) { Position = position, Rotation = Maths.Euler(0f, heading, 0f) };
        // AttachTo adds the renderer that Require fetches next, so it must come first.
        model.AttachTo(character, set);
        var renderer = character.Require<SkinnedRenderer>();
        renderer.Lods = model.Levels.Finest;
        renderer.CastsShadow = false;
        runtime.Scenes.Add(character);
        return renderer;
    }

    private static void Light(Daylight daylight)
    {
        var day = new CityPalettes().Day;
        daylight.SkyLight = day.Ambient;
        daylight.GroundLight = day.Skybox!.GroundLight;
        daylight.Haze = 0f;
        daylight.SunColor = day.Light!.LightColor * day.Light.LightIntencity;
    }
}
