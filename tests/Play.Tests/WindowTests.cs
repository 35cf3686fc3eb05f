using System.Numerics;
using Skyline.Content.StreetCorner;
using Skyline.Engine.Cameras;
using Skyline.Engine.Desktop;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Time;

namespace Skyline.Play.Tests;

/// <summary>What the real window shows.</summary>
public sealed class WindowTests : IClassFixture<VirtualScreen>, IDisposable
{
    private readonly Runtime _game = new(new ManualTimeSource());
    private readonly List<string> _errors = [];
    private GameWindow? _window;

    public WindowTests(VirtualScreen screen)
    {
        Assert.SkipUnless(screen.IsThere, "There is neither a display nor Xvfb.");
        Log.Written += Note;
    }

    public void Dispose()
    {
        _window?.Dispose();
        _game.Dispose();
        Log.Written -= Note;
    }

    [Fact]
    public void What_lies_at_plus_x_of_a_hero_facing_plus_z_is_seen_on_the_right()
    {
        var window = Open(320, 180);
        var (right, above) = (new Vector3(2f, 1f, 6f), new Vector3(-2f, 3f, 6f));
        Box("Hero", new Vector3(0f, 1f, 0f), Color.White);
        var red = Box("Red", right, new Color(1f, 0f, 0f));
        Box("Green", above, new Color(0f, 1f, 0f));
        var picture = new Picture("View", 160, 90);
        var other = new Camera { Picture = picture };
        _game.Cameras.Show(other);
        foreach (var camera in new[] { _game.Cameras.Output, other })
        {
            camera.Position = new Vector3(0f, 1.5f, -5f);
        }

        Frames(3);
        window.ReadBack(picture);
        foreach (var (seen, camera) in new[] { (window.ReadScreen(), _game.Cameras.Output), (picture, other) })
        {
            var redSpot = Middle(seen, static c => c.R > 2f * c.G + 0.1f);
            var greenSpot = Middle(seen, static c => c.G > 2f * c.R + 0.1f);
            Assert.True(redSpot.X > 0.55f && greenSpot.X < 0.45f, $"{seen.Name}: red at {redSpot}, green at {greenSpot}");
            Assert.True(greenSpot.Y > redSpot.Y + 0.1f, $"{seen.Name}: green at {greenSpot} is not above red at {redSpot}");
            var expected = camera.ToPicture(right);
            Assert.InRange(Vector2.Distance(redSpot, new Vector2(expected.X, expected.Y)), 0f, 0.03f);

            var ray = camera.RayThrough(redSpot * camera.Size);
            Assert.True(_game.Physics.Raycast(ray, 50f, LayerMask.All, out var hit));
            Assert.Same(red, hit.Object);
        }
    }

    [Fact]
    public void The_street_corner_fills_the_window_with_life()
    {
        var window = Open(640, 360);
        StreetCornerScene.Open(_game);
        Frames(120);
        var seen = window.ReadScreen();
        var colors = new Dictionary<int, int>();
        for (var i = 0; i < seen.Pixels.Length; i += 4)
        {
            var color = seen.Pixels[i] >> 3 << 10 | seen.Pixels[i + 1] >> 3 << 5 | seen.Pixels[i + 2] >> 3;
            colors[color] = colors.GetValueOrDefault(color) + 1;
        }

        Assert.Empty(_errors);
        Assert.True(colors.Count > 1200, $"only {colors.Count} colours");
        Assert.True(colors.Values.Max() < seen.Pixels.Length / 4 / 4, "a quarter of the picture has one colour");
    }

    private GameWindow Open(int width, int height) =>
        _window = new GameWindow(_game, new WindowSettings { Width = width, Height = height, FrameTime = 1f / 60f, IsSilent = true });

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            _window!.Frame();
        }
    }

    private SceneObject Box(string name, Vector3 place, Color color)
    {
        var box = new SceneObject(name) { Position = place };
        box.Add(new BoxCollider());
        box.Add(new MeshRenderer(MeshBuilder.UnitBox(), new Material(name).With("Tint", color)));
        return _game.Scenes.Place(box);
    }

    /// <summary>The middle of all pixels of a kind, from 0 to 1 and y up.</summary>
    private static Vector2 Middle(Picture picture, Func<Color, bool> isMeant)
    {
        var (sum, count) = (Vector2.Zero, 0);
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                if (isMeant(picture[x, y]))
                {
                    (sum, count) = (sum + new Vector2(x + 0.5f, picture.Height - y - 0.5f), count + 1);
                }
            }
        }

        Assert.True(count > 20, $"{picture.Name} shows only {count} pixels of the colour");
        return sum / count / new Vector2(picture.Width, picture.Height);
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
        {
            _errors.Add(line);
        }
    }
}
