using System.Numerics;
using Skyline.Engine.Audio;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Showroom.Gallery;
using Skyline.Showroom.StreetCorner;
using Skyline.TestSupport;

namespace Skyline.Play.Tests;

/// <summary>Whole scenes that have run for a while leave no garbage, whatever moves in them.</summary>
public sealed class SteadyStateTests : IDisposable
{
    private readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_street_with_fighters_crates_a_walker_in_a_volume_and_a_sound_leaves_none()
    {
        StreetCornerScene.Open(_game);
        // The frame rate that it prints is a new text each time.
        _game.Scenes.Find<Canvas>()!.Object.Destroy();
        _game.Input.CapturesPointer = true;
        var walker = Place(new CharacterController { Center = Vector3.UnitY });
        Place(new SphereCollider { IsTrigger = true });
        Place(new SoundSource { Clip = new SoundClip("Hum", 1, static () => new float[100]), IsLooping = true }).Play();
        // The physics library's store of contacts grows through the first six falls of the crates.
        for (var frame = 0; frame < 450; frame++)
        {
            _game.Frame(0.1f);
        }

        Assert.Equal(0, GarbageOf(frames: 450, frame =>
        {
            walker.Move(new Vector3(frame % 90 < 45 ? 0.1f : -0.1f, -1f, 0f));
            _game.Input.MovePointer(default, Vector2.UnitX);
            _game.Input.Set(Key.W, frame % 2 == 0);
        }));
    }

    [Fact]
    public void A_screen_that_is_painted_anew_under_a_moving_pointer_leaves_none()
    {
        using var gallery = WindowGallery.Open(_game);
        _game.Scenes.FindAll<Button>().Single(static b => b.Object.Name == "Settings").Click();
        var slider = _game.Scenes.Find<Slider>()!;

        Assert.Equal(0, GarbageOf(frames: 30, frame =>
        {
            slider.Value = frame / 30f;
            _game.Input.MovePointer(new Vector2(frame, 10f), Vector2.UnitX);
        }));
    }

    private T Place<T>(T component) where T : Component => _game.Scenes.Add(new SceneObject(typeof(T).Name)).Add(component);

    private long GarbageOf(int frames, Action<int> act) => Garbage.Of(() =>
    {
        for (var frame = 0; frame < frames; frame++)
        {
            act(frame);
            _game.Frame(1f / 60f);
        }
    });
}
