using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Clips;
using Skyline.Content.Street;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Content.StreetCorner;

/// <summary>A street corner for watching the engine at work.</summary>
public static class StreetCornerScene
{
    public static void Open(Runtime runtime)
    {
        var ground = new SceneObject("Corner");
        new CornerCity(ground.Add<InstanceSet>(), new Props()).Build();
        runtime.Scenes.Place(ground);
        runtime.Drawing.Daylight.Clouds = CloudPainter.Paint();
        var looks = new CharacterLooks();
        var animations = new CommonAnimations(new ClipLibrary());
        var index = 0;
        foreach (var name in looks.Names)
        {
            var look = looks[name];
            var body = new SceneObject(name);
            var animator = body.Add(new Animator(look.Skeleton, animations.Set));
            body.Add(new SkinnedRenderer { Levels = look.Levels, Material = look.Material, Animator = animator, Outline = 0.012f });
            body.Position = new Vector3(-2.5f + index++ * 1.3f, 0, 2.5f);
            body.Rotation = Maths.Euler(0, 180, 0);
            runtime.Scenes.Place(body);
        }

        runtime.Cameras.Output.Position = new Vector3(-3, 2.6f, -9);
        runtime.Cameras.Output.Rotation = Maths.Euler(-6, 10, 0);
        runtime.Cameras.Output.Near = 0.3f;
        runtime.Cameras.Output.Far = 2500f;
    }
}
