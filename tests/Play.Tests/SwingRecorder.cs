using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Movement.Anchors;
using Skyline.TestSupport;

namespace Skyline.Play.Tests;

/// <summary>Records each swing: its anchor, hand and top speed.</summary>
internal sealed class SwingRecorder(GameDriver player)
{
    private readonly List<Swing> _swings = [];

    public IReadOnlyList<Swing> Swings => _swings;

    /// <summary>Once a frame; tells the number of swings so far.</summary>
    public int Sample()
    {
        var hold = Runtime.Current.Scenes.Current.Roots.LastOrDefault(static root => root.IsAlive && root.Name == "SwingTargetObject");
        if (hold is not null && hold.Position != _swings.LastOrDefault()?.Hold)
        {
            var animator = player.Hero.Body.Transform!.GetInChildren<Animator>()!;
            var hand = animator.GetInt("WebShotId") == 1 ? WebSwingHand.Left : WebSwingHand.Right;
            var isOnSolid = Runtime.Current.Physics.CheckSphere(hold.Position, 0.1f, LayerMask.All, withTriggers: false);
            _swings.Add(new Swing(hold.Position, hand, isOnSolid));
        }

        if (_swings is [.., var last] && player.State == "Empty")
        {
            last.Speed = MathF.Max(last.Speed, player.Hero.Body.Velocity.Length());
        }

        return _swings.Count;
    }

    public sealed record Swing(Vector3 Hold, WebSwingHand Hand, bool IsOnSolid)
    {
        public float Speed { get; set; }
    }
}
