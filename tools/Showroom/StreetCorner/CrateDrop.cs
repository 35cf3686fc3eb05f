/*
 * Creates the crates once as children of its own object, then every 7 seconds puts the same bodies
 * back in the air above it and lets physics drop them again.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Drops a pile of crates and resets it periodically.</summary>
internal sealed class CrateDrop(StreetProps props, int count) : Component
{
    private const float Interval = 7f;

    private readonly List<PhysicsBody> _crates = [];
    /// <summary>
    /// Starts at zero, so the first frame already places the crates.
    /// </summary>
    private float _wait;

    protected override void OnCreated()
    {
        for (var i = 0; i < count; i++)
        {
            // Sizes cycle through 0.7, 0.85 and 1.0.
            var size = 0.7f + i % 3 * 0.15f;
            var crate = new SceneObject("Crate") { LocalScale = new Vector3(size) };
            crate.Add(new BoxCollider());
            crate.Add(new MeshRenderer(props.Crate, props.Painted) { OutlineWidth = 0.014f });
            _crates.Add(crate.Add(new PhysicsBody { Mass = 20f }));
            Runtime.Scenes.Add(crate, Object);
        }
    }

    protected override void OnFrame()
    {
        _wait -= Runtime.Clock.FrameTime;
        if (_wait > 0f)
        {
            return;
        }

        _wait = Interval;
        for (var i = 0; i < _crates.Count; i++)
        {
            // Each crate starts 0.9 above the one before: number 4 gets (0.05, 4.2, 0).
            var spot = new Vector3(i % 3 * 0.95f - 0.9f, 0.6f + i * 0.9f, i % 2 * 0.8f);
            _crates[i].Object.SetPositionAndRotation(Object.ToWorld(spot), Maths.Euler(i * 23f, i * 47f, i * 11f));
            // Without this, crates would carry the speed of their last fall into the next one.
            _crates[i].Velocity = _crates[i].AngularVelocity = Vector3.Zero;
        }
    }
}
