using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>Something that the HUD shows over the world. It moves aside for what is more important, and shows through where it can't.</summary>
internal abstract class WorldSign : Component
{
    /// <summary>How fast it moves.</summary>
    private const float Haste = 12f;

    private const float OpacityOnOthers = 0.4f;
    private const float SecondsToFade = 0.15f;

    public abstract SignRank Rank { get; }

    protected HudSpace Space { get; private set; } = null!;

    /// <summary>From its place over the world to where it stands.</summary>
    protected Vector2 Way { get; private set; }

    /// <summary>Less than 1 while it lies on another.</summary>
    protected float Opacity { get; private set; }

    protected bool IsPlaced { get; private set; }

    [Inject]
    public void Construct(HudSpace space) => Space = space;

    /// <summary>Comes once a frame, after those of a higher rank.</summary>
    public abstract void TakePlace();

    protected override void OnEnabled()
    {
        Leave();
        Space.Add(this);
    }

    protected override void OnDisabled() => Space.Remove(this);

    /// <summary>It doesn't show. When it does again, it will be in its place at once.</summary>
    protected void Leave() => (Way, Opacity, IsPlaced) = (Vector2.Zero, 1f, false);

    /// <param name="area">What it covers in its place over the world.</param>
    /// <param name="reach">How far it may move for other signs.</param>
    /// <param name="wish">How far from there it would stand without them.</param>
    protected void Settle(Rect area, Vector2 reach, Vector2 wish = default)
    {
        if (!area.Overlaps(Space.Screen))
        {
            return;
        }

        // Where there is no room it stays as it is, so that it doesn't flutter in a crowd.
        var before = IsPlaced ? Vector2.Clamp(Way - wish, -reach, reach) : Vector2.Zero;
        var goal = wish + (Space.FindWay(area.Moved(wish), reach, before) ?? before);
        var (taken, time) = (area.Moved(goal), Runtime.Clock.UnscaledFrameTime);
        Way = IsPlaced ? Vector2.Lerp(Way, goal, 1f - MathF.Exp(-Haste * time)) : goal;
        Opacity = Maths.MoveTowards(Opacity, Space.IsFree(taken) ? 1f : OpacityOnOthers, time / SecondsToFade);
        IsPlaced = true;
        Space.Take(taken);
    }
}
