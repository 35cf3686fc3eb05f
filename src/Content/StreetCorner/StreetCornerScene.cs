using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

using Skyline.Content.Characters;
using Skyline.Content.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.StreetCorner;

/// <summary>A street corner for watching the engine at work.</summary>
public static class StreetCornerScene
{
    public static void Open(Runtime runtime)
    {
        var city = new SceneObject("City");
        var set = city.Add<InstanceSet>();
        var random = new Random(11);
        var walls = MeshBuilder.UnitWalls();
        var box = MeshBuilder.UnitBox();
        var matte = new Material("Roof", Surface.Matte);
        var comic = new Material("Prop");
        var picture = new Picture("Facade", 512, 512);
        var painter = new Painter(picture).Fill(Color.White);
        for (var x = 0; x < 4; x++)
        {
            for (var y = 0; y < 4; y++)
            {
                painter.Rectangle(x * 128 + 28, y * 128 + 24, 72, 88, new Color(0.2f, 0.2f, 0.25f));
                painter.Gradient(x * 128 + 34, y * 128 + 30, 60, 76, new Color(0.5f, 0.62f, 0.75f, 0f), new Color(0.25f, 0.34f, 0.45f, 0f));
                painter.Rectangle(x * 128 + 62, y * 128 + 30, 4, 76, new Color(0.85f, 0.85f, 0.85f));
            }
        }

        var facade = new Material("Facade", Surface.Facade).With("Picture", picture);
        Color[] tints = [Color.Hex(0xC79E7A), Color.Hex(0xB3705C), Color.Hex(0xD1C2A8), Color.Hex(0x858F9E), Color.Hex(0x9E806B)];
        for (var blockX = -9; blockX <= 9; blockX++)
        {
            for (var blockZ = -9; blockZ <= 9; blockZ++)
            {
                for (var i = 0; i < 9; i++)
                {
                    if (i == 4)
                    {
                        continue;
                    }

                    var size = new Vector3(17 + random.NextSingle() * 2, 14 + MathF.Pow(random.NextSingle(), 2.2f) * 110, 17 + random.NextSingle() * 2);
                    var foot = new Vector3(blockX * 80 + 40 + (i % 3 - 1) * 18.6f, 0, blockZ * 80 + 40 + (i / 3 - 1) * 18.6f);
                    var tint = tints[random.Next(tints.Length)];
                    set.Add(walls, facade, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(foot + new Vector3(0, size.Y / 2, 0)), tint, new Vector4(3.6f, 3f, random.Next(4), random.Next(4)));
                    set.Add(box, matte, Matrix4x4.CreateScale(size.X + 0.7f, 0.9f, size.Z + 0.7f) * Matrix4x4.CreateTranslation(foot + new Vector3(0, size.Y, 0)), tint * 0.8f);
                }
            }
        }

        set.Add(new MeshBuilder().Floor(Vector3.Zero, 1f, 1f).Build("Ground"), matte, Matrix4x4.CreateScale(4000, 1, 4000), Color.Hex(0x6A6C74));
        set.Add(box, comic, Matrix4x4.CreateTranslation(1.5f, 0.5f, 6), Color.Hex(0xE04030));
        runtime.Scenes.Place(city);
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
        runtime.Cameras.Output.Position = new Vector3(0, 2.4f, -4);
        runtime.Cameras.Output.Rotation = Maths.Euler(-4, 0, 0);
        runtime.Cameras.Output.Near = 0.3f;
        runtime.Cameras.Output.Far = 2500f;
    }
}
