using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>
/// Something that the HUD shows over the world. It moves aside for the signs before it. Where it can't, it steps back: smaller, fainter and
/// behind them.
/// </summary>
public abstract class WorldSign : Component
{
    /// <summary>How fast it eases to its spot, per second.</summary>
    private const float Speed = 18f;

    private const float SecondsToStepBack = 0.2f;

    private static readonly (float Scale, float Opacity) SteppedBack = (0.75f, 0.5f);

    /// <summary>1 in front, and 0 once it has stepped back.</summary>
    private float _presence;

    /// <summary>The offset to which it eases.</summary>
    private Vector2 _goal;

    public abstract SignRank Rank { get; }

    /// <summary>Lower for those that have shown longer.</summary>
    internal int Arrival { get; private set; }

    protected HudSpace Space { get; private set; } = null!;

    /// <summary>Where it belongs, for a sign that calls <see cref="SetHome"/>.</summary>
    protected Vector2 Home { get; private set; }

    /// <summary>From where it belongs to where it stands.</summary>
    protected Vector2 Offset { get; private set; }

    protected float Scale => Maths.Lerp(SteppedBack.Scale, 1f, _presence);

    protected float Opacity => Maths.Lerp(SteppedBack.Opacity, 1f, _presence);

    internal bool IsPlaced => Arrival != int.MaxValue;

    /// <summary>Whether it steps back even where it has room.</summary>
    protected virtual bool StaysBack => false;

    /// <summary>Whether it stands beside everybody who fights, if there is room.</summary>
    protected virtual bool IsBesideFighters => false;

    /// <summary>Whether it goes round the HUD's plates, on which it would else lie on its way while the view turns fast.</summary>
    protected virtual bool GoesRoundPlates => false;

    [Inject]
    public void Construct(HudSpace space) => Space = space;

    /// <summary>Comes once a frame, after the signs that go first. Calls either <see cref="Settle"/> or <see cref="Leave"/>.</summary>
    public abstract void TakePlace();

    protected override void OnEnabled()
    {
        Leave();
        Space.Add(this);
    }

    protected override void OnDisabled() => Space.Remove(this);

    /// <summary>It doesn't show. When it does again, it will be in its place at once.</summary>
    protected void Leave()
    {
        Offset = Vector2.Zero;
        _presence = 1f;
        Arrival = int.MaxValue;
    }

    /// <param name="home">Where it belongs now.</param>
    /// <param name="slides">Whether it slides there from where it stands, as its home has leapt, such as to the picture's edge.</param>
    protected void SetHome(Vector2 home, bool slides)
    {
        if (IsPlaced && slides)
        {
            Offset += Home - home;
            _goal += Home - home;
        }

        Home = home;
    }

    /// <param name="area">What it covers where it belongs.</param>
    /// <param name="reach">How far it may move for others.</param>
    /// <param name="lean">Where it would stand if it were alone, as an offset from where it belongs.</param>
    protected void Settle(Rect area, Vector2 reach, Vector2 lean = default)
    {
        if (!area.Overlaps(Space.Screen))
        {
            Leave();
            return;
        }

        // Where there is no room it stays as it is, so that it doesn't flutter in a crowd.
        var before = IsPlaced ? Vector2.Clamp(_goal - lean, -reach, reach) : Vector2.Zero;
        _goal = lean + (FindClearlyNearer(area.Moved(lean), reach, before) ?? FindWayOut(area.Moved(lean), reach, before) ?? before);
        var (time, last) = (Runtime.Clock.UnscaledFrameTime, Offset);
        Offset = IsPlaced ? Vector2.Lerp(Offset, _goal, 1f - MathF.Exp(-Speed * time)) : _goal;
        if (GoesRoundPlates)
        {
            LeavePlates(area, last);
        }

        Arrival = IsPlaced ? Arrival : Space.CountArrival();

        var isInFront = !StaysBack && !Space.Obstacles.Cover(area.Moved(_goal));
        if (!isInFront && _presence == 1f)
        {
            MoveBehind();
        }

        _presence = Maths.MoveTowards(_presence, isInFront ? 1f : 0f, time / SecondsToStepBack);
        Space.Obstacles.Add(area.Moved(_goal));
    }

    /// <summary>It changes sides only for a spot that is about half as far away, or less.</summary>
    private Vector2? FindClearlyNearer(Rect area, Vector2 reach, Vector2 before) =>
        before == Vector2.Zero
            ? null
            : Space.Obstacles.FindWayOut(area, Vector2.Min(reach, new Vector2(before.Length() / 2f)), Vector2.Zero, IsBesideFighters);

    private Vector2? FindWayOut(Rect area, Vector2 reach, Vector2 before) =>
        (IsBesideFighters ? Space.Obstacles.FindWayOut(area, reach, before, isBesideFighters: true) : null)
        ?? Space.Obstacles.FindWayOut(area, reach, before);

    /// <summary>Keeps it at the nearest side of a plate and, once it would rest there, lets it out on the side that leads to its spot.</summary>
    private void LeavePlates(Rect area, Vector2 last)
    {
        var (obstacles, plates, spot) = (Space.Obstacles, Space.PlateCount, area.Moved(Offset));
        if (!obstacles.Cover(spot, plates) || obstacles.Cover(area.Moved(_goal), plates))
        {
            return;
        }

        var aside = FindSide(Vector2.Zero);
        Offset += Vector2.DistanceSquared(Offset + aside, last) > 1f ? aside : FindSide(_goal - Offset);

        Vector2 FindSide(Vector2 way) => obstacles.FindWayOut(spot, Space.Screen.Size, way, count: plates) ?? Vector2.Zero;
    }

    /// <summary>Lets the others of its kind be drawn over it.</summary>
    protected virtual void MoveBehind()
    {
    }
}
