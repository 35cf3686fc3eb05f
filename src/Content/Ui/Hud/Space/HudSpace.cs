using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>
/// Decides where everything stands that the HUD shows over the world. Once a frame, after the cameras, the signs take their places one after
/// the other: in the order of <see cref="SignRank"/>, and of one rank whichever has shown longest. Each takes the free spot nearest to where
/// it belongs, clear of the HUD's plates, of the hero and of all signs before it. Places are in canvas units from the screen's centre.
/// </summary>
public sealed class HudSpace(Canvas canvas, IPlayerProvider players, IBotTargetsStorage heroSide, IActiveEnemyProvider enemies)
    : IAfterCamerasTick
{
    /// <summary>Metres within which somebody in battle fights: one also begins with opponents who are still far away.</summary>
    private const float FightReach = 20f;

    /// <summary>Who is behind the camera counts as so many metres before it, which puts him far outside on his side.</summary>
    private const float LeastDepth = 0.5f;

    /// <summary>From somebody's middle to his elbows, in metres.</summary>
    private const float Breadth = 0.35f;

    /// <summary>From the bone of his head up to its top.</summary>
    private const float HeadTop = 0.25f;

    private const float HeroGap = 24f;

    private readonly List<HudPlate> _plates = [];
    private readonly List<WorldSign> _signs = [];

    private Rect? _hero;
    private int _arrivals;
    private Vector3 _eye;
    private Quaternion _view;

    /// <summary>How long a metre is one metre before the camera.</summary>
    private float _metre;

    /// <summary>What covers the picture by now.</summary>
    internal Obstacles Obstacles => field ??= new Obstacles(Fighters);

    /// <summary>Where everybody is who fights on either side, from his feet to the top of his head.</summary>
    internal List<Rect> Fighters { get; } = [];

    internal bool IsFighting { get; private set; }

    /// <summary>Also before the hero takes up the fight.</summary>
    internal bool IsSomebodyAttacking { get; private set; }

    /// <summary>The plates come first among the obstacles.</summary>
    internal int PlateCount { get; private set; }

    internal Rect Screen => Rect.Around(Vector2.Zero, canvas.Size);

    internal void Add(HudPlate plate) => _plates.Add(plate);

    internal void Remove(HudPlate plate) => _plates.Remove(plate);

    internal void Add(WorldSign sign) => _signs.Add(sign);

    internal void Remove(WorldSign sign) => _signs.Remove(sign);

    public void AfterCamerasTick()
    {
        var camera = Runtime.Current.Cameras.Output;
        _eye = camera.Position;
        _view = camera.Rotation;
        _metre = canvas.Size.Y / (2f * MathF.Tan(camera.FieldOfView * 0.5f * Maths.DegreesToRadians));
        FindFighters();
        Obstacles.Clear(Screen);
        foreach (var plate in _plates)
        {
            if (plate is { IsRunning: true, Area: { } area })
            {
                Obstacles.Add(area);
            }
        }

        PlateCount = Obstacles.Count;
        _hero = players.Player is { } hero ? FindBody(hero) : null;
        if (_hero is { } body)
        {
            Obstacles.Add(body.Inflated(HeroGap));
        }

        _signs.Sort(Compare);
        for (var i = 0; i < _signs.Count; i++)
        {
            Place(_signs[i]);
        }
    }

    /// <summary>The number of a sign that appears.</summary>
    internal int CountArrival() => ++_arrivals;

    /// <summary>Whether the hero or a part of the HUD hides a spot.</summary>
    internal bool IsHidden(Vector2 spot) => _hero?.Contains(spot) == true || Obstacles.Cover(new Rect(spot.X, spot.Y, 0f, 0f), PlateCount);

    /// <summary>Where a place in the world is seen, and how many metres before the camera.</summary>
    internal Vector3 Project(Vector3 place)
    {
        var seen = Vector3.Transform(place - _eye, Quaternion.Conjugate(_view));
        return new Vector3(seen.AsVector2() * UnitsPerMetre(seen.Z), seen.Z);
    }

    /// <summary>The place in the world that is seen at a spot, so many metres before the camera.</summary>
    internal Vector3 Unproject(Vector2 spot, float depth) =>
        _eye + Vector3.Transform(new Vector3(spot / UnitsPerMetre(depth), depth), _view);

    /// <summary>How long a metre is that far from the camera.</summary>
    internal float UnitsPerMetre(float depth) => _metre / MathF.Max(depth, LeastDepth);

    /// <param name="margin">How far from the picture's edge it has to be.</param>
    internal bool Shows(Vector3 seen, float margin = 0f) => seen.Z > 0f && Screen.Inflated(-margin).Contains(seen.AsVector2());

    internal Vector2 FromPixels(Vector2 pixels) => pixels / canvas.PixelsPerUnit + Screen.Min;

    /// <summary>What an element covers.</summary>
    internal Rect AreaOf(Element element) =>
        Rect.Between(FromPixels(element.ToScreen(element.Rect.Min)), FromPixels(element.ToScreen(element.Rect.Max)));

    private static int Compare(WorldSign one, WorldSign other) =>
        one.Rank != other.Rank ? one.Rank - other.Rank : one.Arrival.CompareTo(other.Arrival);

    private static void Place(WorldSign sign)
    {
        // One that was destroyed in this frame is still listed.
        if (!sign.IsRunning)
        {
            return;
        }

        try
        {
            sign.TakePlace();
        }
        catch (Exception error)
        {
            Log.Error(sign.ToString(), error);
        }
    }

    private void FindFighters()
    {
        Fighters.Clear();
        IsFighting = IsSomebodyAttacking = false;
        AddFighters(heroSide.Targets);

        // Also the beaten one to whom the last number belongs.
        AddFighters(enemies.AllEnemies);
        if (players.Player is { IsExist: true } hero)
        {
            for (var i = 0; i < enemies.AliveEnemies.Count; i++)
            {
                var enemy = enemies.AliveEnemies[i];
                IsSomebodyAttacking |= enemy.State.Threat > 0f;
                IsFighting |= hero.State.InBattle.Value && UnitUtils.DistanceBetweenCenters(hero, enemy) < FightReach;
            }
        }
    }

    private void AddFighters(IReadOnlyList<IUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
        {
            if (FindBody(units[i]) is { } body)
            {
                Fighters.Add(body);
            }
        }
    }

    /// <summary>Null for whoever is out of the picture.</summary>
    private Rect? FindBody(IUnit unit)
    {
        if (!unit.IsExist || unit.Animator.GetBone(HumanBone.Head) is not { } bone || Project(bone.Position) is var head && !Shows(head))
        {
            return null;
        }

        var (feet, metre) = (Project(unit.Body.Position), UnitsPerMetre(head.Z));
        var (aside, top) = (new Vector2(Breadth * metre, 0f), new Vector2(0f, HeadTop * metre));
        return Rect.Between(feet.AsVector2() - aside, head.AsVector2() + aside + top);
    }
}
