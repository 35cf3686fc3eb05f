using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Content.Startup;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Desktop.Rendering;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Showroom.StreetCorner;

namespace Skyline.Play.Tests;

/// <summary>What the real window shows.</summary>
public sealed class WindowTests : IClassFixture<VirtualScreen>, IDisposable
{
    private readonly Runtime _game = new(new ManualTimeSource());
    private readonly List<string> _errors = [];
    private GameWindow? _window;

    public WindowTests(VirtualScreen screen)
    {
        Assert.SkipUnless(screen.IsAvailable, "There is neither a display nor Xvfb.");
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
        // Only a box that is drawn inside out shows what it holds.
        Box("Core", right, new Color(0f, 0f, 1f)).LocalScale = new Vector3(0.9f);
        Box("Green", above, new Color(0f, 1f, 0f));
        var texture = new Texture("View", 160, 90);
        var other = new Camera { RenderTarget = texture };
        _game.Cameras.AddOffscreen(other);
        foreach (var camera in new[] { _game.Cameras.Output, other })
        {
            camera.Position = new Vector3(0f, 1.5f, -5f);
        }

        Frames(3);
        window.ReadBack(texture);
        foreach (var (seen, camera) in new[] { (window.ReadScreen(), _game.Cameras.Output), (texture, other) })
        {
            var redSpot = Middle(seen, static c => c.R > 2f * c.G + 0.1f);
            var greenSpot = Middle(seen, static c => c.G > 2f * c.R + 0.1f);
            Assert.True(redSpot.X > 0.55f && greenSpot.X < 0.45f, $"{seen.Name}: red at {redSpot}, green at {greenSpot}");
            Assert.True(greenSpot.Y > redSpot.Y + 0.1f, $"{seen.Name}: green at {greenSpot} is not above red at {redSpot}");
            var expected = camera.WorldToViewport(right);
            Assert.InRange(Vector2.Distance(redSpot, new Vector2(expected.X, expected.Y)), 0f, 0.03f);

            var ray = camera.ScreenToRay(redSpot * camera.Size);
            Assert.True(_game.Physics.Raycast(ray, 50f, LayerMask.All, out var hit));
            Assert.Same(red, hit.Object);
        }
    }

    [Fact]
    public void A_roof_never_shows_through_the_pool_that_lies_on_it_however_far_away()
    {
        Open(320, 180);
        Assert.SkipUnless(OpenGl.ClipsFromZero, "This driver's depth is too coarse far away.");
        var (camera, spot) = (_game.Cameras.Output, new Vector3(0f, 0f, 900f));
        camera.Position = new Vector3(0f, 400f, 0f);
        camera.Rotation = Maths.Euler(24f, 0f, 0f);
        camera.FieldOfView = 3f;
        var roof = Box("Roof", spot, new Color(1f, 0f, 0f));
        roof.LocalScale = new Vector3(30f, 1f, 30f);
        var pool = Box("Pool", spot + Maths.Up * 0.01f, new Color(0f, 0.5f, 1f));
        pool.LocalScale = new Vector3(31f, 1f, 31f);

        Assert.True(MeasureCover(pool.Require<MeshRenderer>()) > 10_000);
        Assert.Equal(0, MeasureCover(roof.Require<MeshRenderer>()));
    }

    [Fact]
    public void The_world_is_still_seen_after_the_window_changed_its_size()
    {
        var window = Open(320, 180);
        Box("Red", new Vector3(0f, 1f, 4f), new Color(1f, 0f, 0f));
        _game.Cameras.Output.Position = Vector3.UnitY;
        Frames(3);

        Raylib_cs.Raylib.SetWindowSize(400, 500);
        for (var frame = 0; frame < 1000 && _game.Ui.ScreenSize.X != 400f; frame++)
        {
            Frames(1);
        }

        Frames(3);
        Assert.Equal(new Vector2(400f, 500f), _game.Cameras.Output.Size);
        Assert.InRange(Vector2.Distance(Middle(window.ReadScreen(), static c => c.R > 2f * c.G + 0.1f), new Vector2(0.5f)), 0f, 0.03f);
    }

    [Fact]
    public void Every_kind_of_thing_is_seen_while_it_is_there()
    {
        var window = Open(320, 180);
        var box = Box("Box", new Vector3(0f, 1f, 3f), new Color(0.2f, 0.4f, 0.8f)).Require<MeshRenderer>();
        Box("Screen", new Vector3(0.7f, 1f, 1.5f), Color.White);
        Box("Ground", new Vector3(0f, -0.5f, 0f), Color.White * 0.7f).LocalScale = new Vector3(60f, 1f, 60f);
        _game.Cameras.Output.Position = new Vector3(0f, 1.8f, -3f);
        var highlight = box.Object.Add(new Highlight { OutlineWidth = 0.08f });
        var aura = new Material("Aura", ShaderKind.Aura) { IsTransparent = true }.With("_Color", new Color(1f, 0.2f, 0.2f));
        var speed = new Material("Speed", ShaderKind.SpeedLines).With("_SpeedLinesRemap", 0.8f);
        var wave = new Material("Wave", ShaderKind.Wave).With("_Radius", 4f).With("_Power", 2f).With("_OverlayEmission", 1f);
        var glass = new Material("Glass") { IsTransparent = true }.With("_Opacity", 0.5f);
        var barrier = new Material("Barrier", ShaderKind.Barrier) { IsTransparent = true };
        var solid = box.Material;
        var line = new Line { Width = 0.2f, Colors = new Gradient((0f, new Color(1f, 0.8f, 0f))) };
        line.Set(new Vector3(-1f, 0.2f, 1f), new Vector3(1f, 2f, 1f));
        var spot = new Vector3(-1f, 1f, 1f);

        var missing = new List<string>();
        Try("outline", () => box.OutlineWidth = 0.05f, () => box.OutlineWidth = 0f);
        Try("own value", () => box.Values.Set("Flash", new Color(1f, 1f, 0f)), () => box.Values.Clear());
        Try("outline through walls", () => highlight.IsOutlined = true, () => highlight.IsOutlined = false);
        Try("shape behind a wall", () => highlight.ShowsWhenOccluded = true, () => highlight.ShowsWhenOccluded = false);
        Try("aura", () => box.Overlays.Add(aura), () => box.Overlays.Clear());
        Try("see-through material", () => box.Material = glass, () => box.Material = solid);
        Try("barrier", () => box.Overlays.Add(barrier), () => box.Overlays.Clear());
        Try("speed lines", () => _game.Rendering.AddPostEffect(speed), () => _game.Rendering.RemovePostEffect(speed));
        Try("wave", () => _game.Rendering.AddPostEffect(wave), () => _game.Rendering.RemovePostEffect(wave));
        TryEffect("line", line);
        TryEffect("sprite", new WorldSprite { Tint = new Color(1f, 0f, 1f) });
        TryEffect("sprite on top", new WorldSprite { Tint = new Color(1f, 0f, 1f), IsOnTop = true });
        TryEffect("ground shadow", new GroundShadow { Radius = 1f });
        var burst = new ParticleSettings { Burst = 20, Size = (0.3f, 0.4f), Lifetime = (5f, 5f) };
        TryEffect("particles", new ParticleEffect(burst) { Tint = new Color(1f, 0f, 1f) });
        Assert.Empty(missing);

        void TryEffect(string name, Effect effect)
        {
            var carrier = new SceneObject(name) { Position = effect is GroundShadow ? spot with { Y = 0f } : spot };
            carrier.Add(effect);
            Try(name, () => _game.Scenes.Add(carrier), carrier.Destroy);
        }

        void Try(string name, Action add, Action remove)
        {
            Frames(2);
            var before = window.ReadScreen();
            add();
            Frames(1);
            if (Environment.GetEnvironmentVariable("SKYLINE_SCREENSHOTS") is { Length: > 0 } folder)
            {
                Directory.CreateDirectory(folder);
                window.Take(Path.Combine(folder, name + ".png"));
            }

            Frames(1);
            var with = window.ReadScreen();
            remove();
            Frames(2);
            var (change, rest) = (ScreenshotAssert.Difference(before, with), ScreenshotAssert.Difference(before, window.ReadScreen()));
            if (change < 40 || rest > 10)
            {
                missing.Add($"{name}: {change} pixels changed, {rest} stayed");
            }
        }
    }

    [Fact]
    public void What_hides_only_behind_its_own_front_is_not_tinted()
    {
        var window = Open(320, 180);
        var body = Box("Body", new Vector3(0f, 1f, 3f), new Color(0.2f, 0.4f, 0.8f));
        Box("Shield", new Vector3(0.3f, 1f, 1f), Color.White).SetParent(body);
        var highlight = body.Add<Highlight>();
        _game.Cameras.Output.Position = new Vector3(0f, 1.8f, -3f);
        Frames(2);
        var before = window.ReadScreen();
        highlight.ShowsWhenOccluded = true;
        Frames(2);
        Assert.InRange(ScreenshotAssert.Difference(before, window.ReadScreen()), 0, 10);
    }

    [Fact]
    public void A_board_above_whom_the_camera_shows_opens_with_its_outline_as_wide_as_its_material_asks()
    {
        Open(320, 180);
        Show(Box("Hero", new Vector3(0f, 0f, 5f), Color.White));
        var board = Box("Board", new Vector3(0f, 3.5f, 4.2f), new Color(1f, 0f, 0f)).Require<MeshRenderer>();
        board.Object.LocalScale = new Vector3(6f, 3f, 0.1f);
        board.OutlineWidth = 0.05f;
        var solid = MeasureCover(board);
        board.Material.With("Opening", 5f);
        Assert.InRange(MeasureCover(board), 0, solid * 0.4f);
    }

    [Theory]
    [InlineData(2f, true)]
    [InlineData(12f, false)]
    public void A_kiosk_beside_the_hero_opens_whole_where_it_is_large_before_the_lens_and_a_house_never(float depth, bool opens)
    {
        Open(320, 180);
        var camera = new SceneObject("Camera") { Position = new Vector3(0f, 4.5f, 0f), Rotation = Maths.Euler(30f, 0f, 0f) };
        camera.Add(new FramingCamera { Shown = Box("Hero", new Vector3(0f, 0f, 6f), Color.White) });
        _game.Scenes.Add(camera);
        var kiosk = new SceneObject("Kiosk").Add<InstanceSet>();
        var transform = Matrix4x4.CreateScale(2f, 2.7f, depth) * Matrix4x4.CreateTranslation(2.4f, 1.35f, 2f + depth * 0.5f);
        kiosk.Add(new MeshLods(MeshBuilder.UnitBox()), new Material("Paint"), transform, new Color(1f, 0f, 0f));
        _game.Scenes.Add(kiosk.Object);
        Frames(2);
        var left = _window!.ReadScreen();
        var red = Enumerable.Range(0, 320 * 180).Count(i => left[i % 320, i / 320] is { R: > 0.25f, G: < 0.1f });
        Assert.True(opens ? red < 500 : red > 3000, $"{red} pixels");
    }

    [Fact]
    public void What_stands_out_from_a_wall_grows_out_of_it_instead_of_popping_up_whole()
    {
        var window = Open(320, 180);
        var wall = new SceneObject("Wall").Add<InstanceSet>();
        var transform = Matrix4x4.CreateScale(1f, 12f, 4f) * Matrix4x4.CreateRotationY(MathF.PI / 2f);
        wall.Add(new MeshLods(MeshBuilder.UnitBox(), 40f) { FlatTone = 1f }, new Material("Paint"), transform, new Color(1f, 0f, 0f));
        _game.Scenes.Add(wall.Object);

        var (first, whole) = (MeasureFrom(39f), MeasureFrom(29f));
        Assert.InRange(first, 20, whole / 5);

        int MeasureFrom(float distance)
        {
            _game.Cameras.Output.Position = new Vector3(0f, 0f, -distance);
            Frames(2);
            var seen = window.ReadScreen();
            return Enumerable.Range(0, 320 * 180).Count(i => seen[i % 320, i / 320] is { R: > 0.25f, G: < 0.1f });
        }
    }

    [Fact]
    public void The_hero_shows_through_who_covers_him_and_only_who_fills_the_picture_gives_way_whole()
    {
        Open(320, 180);
        var hero = Person("Hero", new Vector3(0f, 0.9f, 5f), new Color(0f, 1f, 0f));
        hero.Material.With("Trail", 1.5f);
        Show(hero.Object);
        var person = Person("Person", new Vector3(1.4f, 0.9f, 3.8f), new Color(1f, 0f, 0f));
        var (heroAlone, personAlone) = (MeasureCover(hero), MeasureCover(person));

        // Nothing of the frames before he appeared may show through him, though a health bar is blended into the world.
        _game.Scenes.Add(new SceneObject("Bar")).Add(new Canvas { IsInWorld = true });
        hero.IsVisible = false;
        Frames(4);
        hero.IsVisible = true;
        Assert.InRange((float)MeasureCover(hero) / heroAlone, 0.9f, 1.1f);

        person.Object.Position = new Vector3(0f, 0.9f, 3.8f);
        Assert.InRange((float)MeasureCover(hero) / heroAlone, 0.6f, 1.5f);
        Assert.InRange((float)MeasureCover(person) / personAlone, 0.25f, 0.9f);

        person.Object.Position = new Vector3(1f, 0.9f, 1.9f);
        Assert.InRange((float)MeasureCover(person) / personAlone, 0.1f, 1.2f);

        // A van behind him opens before the hero, but doesn't show through him.
        person.Object.Position = new Vector3(-0.9f, 0.9f, 2.8f);
        Box("Van", new Vector3(0f, 1f, 3.9f), new Color(0f, 0f, 1f)).LocalScale = new Vector3(4f, 2f, 0.6f);
        Frames(2);
        var (spot, seen) = (_game.Cameras.Output.WorldToScreen(person.Object.Position + Maths.Up * 0.5f), _window!.ReadScreen());
        var color = seen[(int)spot.X, seen.Height - 1 - (int)spot.Y];
        Assert.True(color.B < color.R * 0.2f, $"{color}");

        MeshRenderer Person(string name, Vector3 place, Color color)
        {
            var renderer = Box(name, place, default).Require<MeshRenderer>();
            renderer.Object.LocalScale = new Vector3(0.5f, 1.8f, 0.4f);
            renderer.OutlineWidth = 0.014f;
            renderer.Material = new Material(name, ShaderKind.Character).With("Tint", color);
            return renderer;
        }
    }

    [Fact]
    public void Shadows_lie_where_the_sun_casts_them_however_the_camera_came_there()
    {
        var window = Open(320, 180);
        var (camera, sun) = (_game.Cameras.Output, _game.Rendering.Daylight.SunDirection);
        var town = Town();
        var walker = Box("Walker", default, Color.White);
        camera.Rotation = Maths.Euler(30f, 0f, 0f);
        foreach (var step in Enumerable.Range(-25, 26).Reverse().Concat(Enumerable.Range(-25, 26)))
        {
            camera.Position = new Vector3(step * 5f, 25f, step * 7f - 40f);
            walker.Position = camera.Position with { Y = 2f } + new Vector3(step, 0f, 30f);
            Frames(1);
        }

        var travelled = window.ReadScreen();
        foreach (var roof in new Vector3[] { new(0f, 12f, 0f), new(0f, 12f, 160f) })
        {
            var shadow = roof - sun * (roof.Y / sun.Y);
            Assert.True(Brightness(shadow) < 0.8f * Brightness(shadow + new Vector3(20f, 0f, 0f)), $"No shadow lies at {shadow}.");
        }

        town.IsVisible = false;
        Frames(1);
        town.IsVisible = true;
        Frames(1);
        Assert.InRange(ScreenshotAssert.Difference(travelled, window.ReadScreen()), 0, 5);

        float Brightness(Vector3 position)
        {
            var spot = camera.WorldToViewport(position);
            return travelled[(int)(spot.X * travelled.Width), (int)((1f - spot.Y) * travelled.Height)].R;
        }
    }

    [Fact]
    public void Clouds_waves_and_barriers_go_on_where_the_shaders_time_begins_anew()
    {
        var window = Open(320, 180);
        var sea = Box("Sea", new Vector3(0f, -2f, 0f), Color.White);
        sea.LocalScale = new Vector3(900f, 1f, 900f);
        sea.Require<MeshRenderer>().Material = new Material("Sea", ShaderKind.Water);
        var barrier = Box("Barrier", new Vector3(0f, 2f, 6f), Color.White);
        barrier.LocalScale = new Vector3(4f);
        barrier.Require<MeshRenderer>().Material = new Material("Barrier", ShaderKind.Barrier) { IsTransparent = true };
        _game.Rendering.Daylight.Clouds = CloudPainter.Paint();
        _game.Cameras.Output.Position = new Vector3(0f, 1.5f, 0f);
        _game.Clock.StepTime = 100f;
        Frames(2);
        _game.Clock.TimeScale = (float)(GameWindow.ShaderPeriod - _game.Clock.GameTime - 0.002) * 60f;
        Frames(1);
        var before = window.ReadScreen();
        _game.Clock.TimeScale = 0.2f;
        Frames(1);

        Assert.True(_game.Clock.GameTime > GameWindow.ShaderPeriod);
        Assert.InRange(ScreenshotAssert.Difference(before, window.ReadScreen()), 0, 100);
    }

    [Fact]
    public void Rendering_makes_no_garbage()
    {
        Open(160, 90);
        StreetCornerScene.Open(_game);
        Frames(10);
        _game.Clock.TimeScale = 0f;
        Frames(5);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(5);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    [Trait("Length", "Long")]
    public void The_street_corner_fills_the_window_with_life()
    {
        var window = Open(640, 360);
        StreetCornerScene.Open(_game);
        Frames(120);
        ScreenshotAssert.AssertIsFull(window.ReadScreen());
        Assert.Empty(_errors);
    }

    [Fact]
    public void The_loading_screen_shows_at_once_and_the_shader_warmup_leaves_nothing()
    {
        var start = new GameStart(_game);
        var window = Open(640, 360);
        window.WarmUpShaders();
        Assert.Empty(_game.Rendering.PostEffects);
        Frames(1);
        Assert.Equal(0, _game.Rendering.SkinnedMeshes.Length + _game.Rendering.Meshes.Length + _game.Rendering.Effects.Length);
        start.Begin();
        Frames(1);
        ScreenshotAssert.AssertIsFull(window.ReadScreen());
        Assert.Empty(_errors);
    }

    [Fact]
    public void F11_fills_the_display_and_leads_back_without_keeping_other_windows_behind()
    {
        Open(320, 180);
        Frames(3);
        var display = new Vector2(Raylib_cs.Raylib.GetMonitorWidth(0), Raylib_cs.Raylib.GetMonitorHeight(0));
        foreach (var size in new[] { display, new Vector2(320f, 180f) })
        {
            _game.Input.Set(Key.F11, true);
            Frames(1);
            _game.Input.Set(Key.F11, false);
            for (var frame = 0; frame < 1000 && _game.Ui.ScreenSize != size; frame++)
            {
                Frames(1);
            }

            Assert.Equal(size, _game.Ui.ScreenSize);
            Assert.False(Raylib_cs.Raylib.IsWindowState(Raylib_cs.ConfigFlags.TopmostWindow));
        }
    }

    [Fact]
    public void A_desktop_is_asked_for_the_full_screen()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only an X11 desktop has to be asked.");
        Open(320, 180);
        Frames(3);
        Assert.SkipUnless(VirtualScreen.PretendDesktop(true), "The desktop itself would answer.");
        try
        {
            _game.Input.Set(Key.F11, true);
            Frames(1);
            Assert.True(VirtualScreen.IsFullScreenRequested());
        }
        finally
        {
            VirtualScreen.PretendDesktop(false);
        }
    }

    [Fact]
    public void A_click_that_begins_and_ends_between_two_frames_is_seen_once()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The click is sent through X11.");
        Open(160, 90);
        Frames(3);

        VirtualScreen.Click();
        var (downs, ups) = (0, 0);
        for (var frame = 0; frame < 10; frame++)
        {
            Frames(1);
            downs += _game.Input.WasPressed(MouseButton.Left) ? 1 : 0;
            ups += _game.Input.WasReleased(MouseButton.Left) ? 1 : 0;
        }

        Assert.Equal((1, 1), (downs, ups));
    }

    [Fact]
    public void The_two_Enter_keys_count_as_one_that_is_held_until_both_are_up()
    {
        const byte enter = 36;
        const byte enterOnNumpad = 104;
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The keys are sent through X11.");
        Open(160, 90);
        Frames(3);

        var held = new List<bool>();
        foreach (var (key, isDown) in new[] { (enterOnNumpad, true), (enter, true), (enterOnNumpad, false), (enter, false) })
        {
            VirtualScreen.Press(key, isDown);
            Frames(2);
            held.Add(_game.Input.IsDown(Key.Enter));
        }

        Assert.Equal([true, true, true, false], held);
    }

    [Theory]
    [InlineData('q', 'Q')]
    [InlineData(0x2bb, 'Ğ')]
    public void A_keyboard_layout_that_is_switched_in_play_is_known_within_a_second(long symbol, char label)
    {
        const byte letterJ = 44;
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The layout is changed through X11.");
        Open(160, 90);

        // What a desktop has whose language isn't installed.
        var locale = VirtualScreen.ChangeLocale("C");
        Frames(1);
        var former = VirtualScreen.ChangeSymbol(letterJ, symbol);
        try
        {
            Frames(60);
            Assert.Equal(label, _game.Input.KeyLabels[Key.J - Key.A]);
        }
        finally
        {
            VirtualScreen.ChangeSymbol(letterJ, former);
            VirtualScreen.ChangeLocale(locale);
        }
    }

    [Fact]
    public void A_freed_cursor_counts_where_it_stands()
    {
        Open(320, 180);
        Frames(3);
        Raylib_cs.Raylib.SetMousePosition(40, 30);
        Frames(3);
        _game.Input.CapturesPointer = true;
        Frames(3);
        Free(new Vector2(160f, 90f));

        _game.Input.CapturesPointer = true;
        Frames(3);
        Raylib_cs.Raylib.SetWindowSize(400, 500);
        for (var frame = 0; frame < 1000 && _game.Ui.ScreenSize.X != 400f; frame++)
        {
            Frames(1);
        }

        Frames(3);
        Free(new Vector2(200f, 250f));

        var place = Raylib_cs.Raylib.GetWindowPosition();
        Raylib_cs.Raylib.SetWindowPosition((int)place.X + 30, (int)place.Y + 20);
        Frames(3);
        Assert.Equal(new Vector2(170f, 270f), _game.Input.Pointer);

        void Free(Vector2 middle)
        {
            _game.Input.CapturesPointer = false;
            Frames(10);
            Assert.Equal(middle, _game.Input.Pointer);
        }
    }

    [Fact]
    public void The_cursor_is_not_taken_while_the_window_is_held_by_its_title_bar()
    {
        Assert.SkipUnless(NativeLibrary.TryLoad("libXtst.so.6", out _), "The mouse is held through X11's test extension.");
        Open(320, 180);
        Frames(3);
        Raylib_cs.Raylib.SetMousePosition(40, -10);
        VirtualScreen.Hold(true);
        try
        {
            _game.Input.CapturesPointer = true;
            Frames(3);
            Assert.False(Raylib_cs.Raylib.IsCursorHidden());
        }
        finally
        {
            VirtualScreen.Hold(false);
        }

        Frames(3);
        Assert.True(Raylib_cs.Raylib.IsCursorHidden());
    }

    [Fact]
    public void A_captured_pointer_moves_as_far_as_the_players_hand_whether_it_reports_positions_or_steps()
    {
        Assert.SkipUnless(NativeLibrary.TryLoad("libXtst.so.6", out _), "The mouse is moved through X11's test extension.");
        Open(320, 180);
        Raylib_cs.Raylib.SetWindowPosition(400, 300);
        Frames(3);
        _game.Input.CapturesPointer = true;
        Frames(3);

        // Steps go on at the window's edge, and positions up to it.
        Assert.Equal(new Vector2(20f, -10f), Move((20, 10, true)));
        Assert.Equal(new Vector2(-900f, 600f), Move((-300, -200, true), (-300, -200, true), (-300, -200, true)));
        Assert.Equal(Vector2.Zero, Move((500, 350, false)));
        Assert.Equal(new Vector2(20f, 0f), Move((510, 350, false), (520, 350, false)));
        Assert.Equal(new Vector2(-20f, 10f), Move((500, 340, false)));
        Assert.Equal(new Vector2(219f, 0f), Move((699, 340, false), (719, 340, false), (900, 340, false)));
        Assert.Equal(new Vector2(-219f, 0f), Move((700, 340, false), (620, 340, false), (540, 340, false), (500, 340, false)));

        // Some remote desktops take the player's own pointer along to where the game has put it, but only after a while.
        Assert.Equal(new Vector2(180f, 0f), Move((680, 340, false)));
        VirtualScreen.Move(700, 340);
        VirtualScreen.Move(530, 415);
        Assert.Equal(new Vector2(120f, 0f), Move((600, 415, false)));
        Assert.Equal(new Vector2(3f, 0f), Move((3, 0, true)));

        _game.Input.CapturesPointer = false;
        Frames(3);
        _game.Input.CapturesPointer = true;
        Frames(3);
        Assert.Equal(Vector2.Zero, Move((450, 420, false)));

        Vector2 Move(params (int X, int Y, bool IsStep)[] moves)
        {
            var way = Vector2.Zero;
            foreach (var (x, y, isStep) in moves)
            {
                VirtualScreen.Move(x, y, isStep);
                Frames(1);
                way += _game.Input.PointerDelta;
            }

            return way;
        }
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

    /// <summary>Looks at what the camera has to keep in view.</summary>
    private void Show(SceneObject subject)
    {
        var camera = new SceneObject("Camera") { Position = new Vector3(0f, 1.5f, 0f) };
        camera.Add(new FramingCamera { Shown = subject });
        _game.Scenes.Add(camera);
    }

    /// <summary>How much a thing changes the picture. Dots that are left of it count by their colour.</summary>
    private int MeasureCover(MeshRenderer thing)
    {
        Frames(2);
        var with = _window!.ReadScreen();
        thing.IsVisible = false;
        Frames(2);
        var without = _window.ReadScreen();
        thing.IsVisible = true;
        return with.Pixels.Zip(without.Pixels, static (a, b) => Math.Abs(a - b)).Sum();
    }

    private SceneObject Box(string name, Vector3 position, Color color)
    {
        var box = new SceneObject(name) { Position = position };
        box.Add(new BoxCollider());
        box.Add(new MeshRenderer(MeshBuilder.UnitBox(), new Material(name).With("Tint", color)));
        return _game.Scenes.Add(box);
    }

    /// <summary>Blocks that float over a white ground, 40 m apart.</summary>
    private InstanceSet Town()
    {
        var town = new SceneObject("Town").Add<InstanceSet>();
        var (box, paint) = (new MeshLods(MeshBuilder.UnitBox()), new Material("Paint", ShaderKind.Matte));
        town.Add(box, paint, Matrix4x4.CreateScale(900f, 1f, 900f) * Matrix4x4.CreateTranslation(0f, -0.5f, 0f), Color.White * 0.7f);
        for (var i = 0; i < 121; i++)
        {
            var transform = Matrix4x4.CreateTranslation(i % 11 * 40f - 200f, 12f, i / 11 * 40f - 200f);
            town.Add(box, paint, Matrix4x4.CreateScale(12f, 1f, 12f) * transform, Color.White);
        }

        _game.Scenes.Add(town.Object);
        return town;
    }

    /// <summary>The middle of all pixels of a kind, from 0 to 1 and y up.</summary>
    private static Vector2 Middle(Texture texture, Func<Color, bool> isMeant)
    {
        var (sum, count) = (Vector2.Zero, 0);
        for (var y = 0; y < texture.Height; y++)
        {
            for (var x = 0; x < texture.Width; x++)
            {
                if (isMeant(texture[x, y]))
                {
                    sum += new Vector2(x + 0.5f, texture.Height - y - 0.5f);
                    count++;
                }
            }
        }

        Assert.True(count > 20, $"{texture.Name} shows only {count} pixels of the colour");
        return sum / count / new Vector2(texture.Width, texture.Height);
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
        {
            _errors.Add(line);
        }
    }
}
