/*
 * Throws the physics bodies among its children outward once at the start, then counts its age each
 * frame, shrinks them at the end and destroys the whole object.
 */
using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Combat.Breakables;

/// <summary>Pieces of a broken prop: they scatter, rest briefly and shrink away.</summary>
internal sealed class Debris : Component
{
    private const float ShrinkTime = 0.4f;

    private readonly List<PhysicsBody> _pieces = [];
    private float _age;

    /// <summary>In seconds.</summary>
    public float Lifetime { get; init; } = 3f;

    /// <summary>Runs on start, because the debris is positioned after it is created.</summary>
    protected override void OnStarted()
    {
        Object.CollectInChildren(_pieces);
        for (var i = 0; i < _pieces.Count; i++)
        {
            var outward = _pieces[i].Object.Position - Object.Position;
            // Varied by index rather than at random, so each break looks alike: piece 7 gets
            // factor 4.5 and 4.3 upward.
            _pieces[i].Velocity = outward * (3.5f + i % 3) + Vector3.UnitY * (2.5f + i % 4 * 0.6f);
            _pieces[i].AngularVelocity = new Vector3(i % 3 - 1f, i % 2 - 0.5f, i % 5 * 0.5f - 1f) * 8f;
        }
    }

    protected override void OnFrame()
    {
        _age += Runtime.Clock.FrameTime;
        if (_age >= Lifetime)
        {
            Object.Destroy();
        }
        else if (_age > Lifetime - ShrinkTime)
        {
            foreach (var piece in _pieces)
            {
                // A kinematic body ignores gravity and impacts, so the piece stays put while it
                // shrinks.
                piece.IsKinematic = true;
                // With a lifetime of 3, the scale is 1 until 2.6 seconds and 0.5 at 2.8.
                piece.Object.LocalScale = new Vector3((Lifetime - _age) / ShrinkTime);
            }
        }
    }
}
