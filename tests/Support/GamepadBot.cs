using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Projectiles;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Engine.Navigation;
using Skyline.Movement.Anchors;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;

namespace Skyline.TestSupport;

/// <summary>A bot that knows the city plan and the hero's state, but plays only through the gamepad.</summary>
internal sealed class GamepadBot(GameDriver player, Random random)
{
    private const PadButton Jump = PadButton.South;
    private const PadButton Zip = PadButton.LeftTrigger;
    private const PadButton Dodge = PadButton.East;
    private const PadButton Strike = PadButton.West;

    /// <summary>The sine of the angle below which the view is raised again.</summary>
    private const float SteepestView = -0.4f;

    private const float BossRange = 16f;

    /// <summary>How long before a blow the player dodges, unless it takes him by surprise.</summary>
    private const double DodgeLead = 0.2;

    private const double ReactionTime = 0.25;

    private static readonly PadButton[] Buttons = [Jump, Zip, Dodge, Strike, PadButton.RightTrigger];
    private static readonly PadButton[] Extras = [PadButton.North, PadButton.LeftShoulder, PadButton.RightShoulder, PadButton.RightTrigger];

    private readonly Dictionary<IUnit, (double Seen, double Dodge)> _signs = [];

    /// <summary>How near the next shot comes before he jumps, in metres.</summary>
    private float _alertness = 6f;

    /// <summary>Mixes specials, gadgets and ultimates into its fights.</summary>
    public bool UsesAllSkills { get; init; }

    /// <summary>Whether the hero is told to get somewhere.</summary>
    public bool IsOnTheWay { get; private set; }

    private static InputSystem Input => Runtime.Current.Input;

    private static double Now => Runtime.Current.Clock.UnscaledTime;

    private bool CanSwing => player.HeroName is "Velkar" or "Ylvra";

    private Vector2 Position => player.Position.ToHorizontalVector2();

    private bool MustJumpUpWall => player.HeroName is "Tolvark" or "Gromdar" && player.Hero.Detector.HasWallForward(out _);

    /// <summary>Follows the streets to the crossing next to a place, on strands where the hero has any.</summary>
    public IEnumerator Travel(Vector2 goal)
    {
        var route = Routes.Between(Position, goal);
        for (var i = 0; i < route.Count; i++)
        {
            var swings = CanSwing && i > 0 && i < route.Count - 1;
            yield return GoTo(route[i], within: swings ? 22f : 8f, swings);
        }
    }

    /// <summary>Goes round corners and water, but straight where no way on foot leads, such as up to a roof.</summary>
    public IEnumerator WalkTo(Vector3 goal, float within)
    {
        var path = new NavPath();
        if (Runtime.Current.Navigation.FindPath(player.Position, goal, NavAreas.All, path) == NavPathStatus.Complete)
        {
            foreach (var corner in path.Corners.SkipLast(1).ToArray())
            {
                yield return GoTo(corner.ToHorizontalVector2(), within: 1f);
            }
        }

        yield return GoTo(goal.ToHorizontalVector2(), within);
    }

    /// <summary>Heads straight for a place, over whatever is in the way. Whoever gets no nearer jumps, and then tries a step aside.</summary>
    public IEnumerator GoTo(Vector2 goal, float within, bool swings = false)
    {
        IsOnTheWay = true;
        var hasJumped = false;
        var (nearest, highest, since, end) = (float.MaxValue, float.MinValue, Now, Now + 40);
        while (Vector2.Distance(Position, goal) is var distance && distance > within && Now < end)
        {
            if (distance < nearest - 1f || player.Position.Y > highest + 1f)
            {
                nearest = MathF.Min(nearest, distance);
                highest = player.Position.Y;
                since = Now;
            }
            else if (Now - since > 2)
            {
                // Most often a car stands there. A step aside may end on a house, from whose roof it is a long way.
                yield return hasJumped ? StepAside() : Tap(Jump);
                hasJumped = !hasJumped;
                nearest = float.MaxValue;
                since = Now;
            }

            Steer(goal - Position);
            Input.Set(Jump, swings || MustJumpUpWall);
            yield return FindAttacker() is { } attacker ? DodgeAside(attacker) : null;
        }

        if (!swings && player.Hero.State.FloatInAir)
        {
            LetGo();
            Input.Set(Zip, true);
            yield return Until(() => !player.Hero.State.FloatInAir, seconds: 15);
            LetGo();
        }

        IsOnTheWay = false;
    }

    /// <summary>Goes some metres in a random direction.</summary>
    public IEnumerator Wander(float metres) => GoTo(Position + RandomDirection() * metres, within: 3f);

    /// <summary>Runs at the nearest house until its roof is reached.</summary>
    public IEnumerator Climb()
    {
        var house =
            GameDriver.Plan.Buildings.Where(static house => house.Height < 70f).MinBy(house => house.Volumes[0].Area.DistanceTo(Position))!;
        return GoTo(house.Volumes[^1].Area.Center, within: 5f);
    }

    /// <summary>Looks around for a ledge, zips there and rests.</summary>
    public IEnumerator Perch()
    {
        LetGo();
        yield return Until(() => player.State == "Grounded", seconds: 6);
        Input.RightStick = new Vector2(0.6f, 0f);
        yield return Until(() => player.Service<IWebPositionProvider>().HasZipPoint, seconds: 5);
        LetGo();
        yield return Tap(Zip);
        yield return Wait.Seconds(3f);
    }

    /// <summary>Looks at a place, and zips there if the reticle settles on it.</summary>
    public IEnumerator ZipTo(Vector3 goal, float within = 1f) => ZipTo(() => goal, within);

    /// <inheritdoc cref="ZipTo(Vector3, float)"/>
    public IEnumerator ZipTo(Func<Vector3> target, float within = 1f)
    {
        var (anchors, camera) = (player.Service<IWebPositionProvider>(), Runtime.Current.Cameras.Output);
        LetGo();
        for (var end = Now + 3; Now < end;)
        {
            var goal = target();
            if (player.Skill == "" && anchors.HasZipPoint && Vector3.Distance(anchors.CurrentZipPoint.Point, goal) < within)
            {
                LetGo();
                yield return Tap(Zip);
                yield return Until(() => Vector3.Distance(player.Position, target()) < within, seconds: 4);
                break;
            }

            var offset = goal - camera.Position;
            var right = Maths.SignedAngle(camera.Forward.Flat(), offset.Flat(), Maths.Up);
            var up = Maths.Angle(camera.Forward, Maths.Up) - Maths.Angle(offset, Maths.Up);
            Input.RightStick = Vector2.Clamp(new Vector2(right, up) / 15f, -Vector2.One, Vector2.One);
            yield return null;
        }

        LetGo();
    }

    /// <summary>Strikes until nobody near stands any more, and dodges what he sees coming.</summary>
    public IEnumerator Fight()
    {
        LetGo();
        for (var end = Now + 60; Now < end && FindEnemy() is { } enemy;)
        {
            var offset = enemy.Body.Position.ToHorizontalVector2() - Position;
            var fellOffRoof = player.Hero.State.IsWallRunning || enemy.Body.Position.Y - player.Position.Y > 8f;
            if (enemy.State.Attributes.Has(UnitAttributesUtility.Boss) && offset.Length() < BossRange && !fellOffRoof)
            {
                yield return Duel(enemy, offset);
                continue;
            }

            var reach = IsGenerator(enemy) ? 2.5f : 9f;
            if (offset.Length() > reach || MathF.Abs(enemy.Body.Position.Y - player.Position.Y) > 2f)
            {
                yield return WalkTo(enemy.Body.Position, within: MathF.Min(reach, 4f));
            }

            Steer(offset);
            Input.RightStick = Vector2.Zero;
            yield return Tap(ChooseAttack());
            for (var next = Now + 0.1 + 0.2 * random.NextSingle(); Now < next;)
            {
                yield return FindAttacker() is { } attacker ? DodgeAside(attacker) : null;
            }
        }

        LetGo();
    }

    /// <summary>Runs at the nearest enemy and taps one button, whatever he does.</summary>
    public IEnumerator OnlyStrike(PadButton button = Strike)
    {
        while (FindEnemy() is { } enemy)
        {
            Steer(enemy.Body.Position.ToHorizontalVector2() - Position);
            yield return Tap(button);
            yield return Wait.Seconds(0.15f);
        }
    }

    /// <summary>Stands still among enemies until the hero has fallen and is up again.</summary>
    public IEnumerator GiveUp()
    {
        LetGo();
        yield return Until(() => player.Hero.State.Attributes.Has(UnitAttributesUtility.Dead), seconds: 60);
        yield return Respawn();
    }

    /// <summary>Confirms the respawn popup, which a death or a fallen hero's card opens, until play goes on.</summary>
    public IEnumerator Respawn()
    {
        LetGo();
        while (!player.HasControl)
        {
            yield return Wait.RealSeconds(0.5f);
            yield return Tap(PadButton.South);
        }
    }

    /// <summary>Steps through the squad until that hero plays.</summary>
    public IEnumerator Become(string hero)
    {
        LetGo();
        yield return Until(() => player.State == "Grounded", seconds: 6);
        for (var tries = 0; tries < player.Service<IHeroesSquadService>().Members.Count && player.HeroName != hero; tries++)
        {
            yield return Tap(PadButton.DirectionRight);
            yield return Respawn();
            yield return Wait.Seconds(1f);
        }
    }

    /// <summary>Presses everything, at any moment.</summary>
    public IEnumerator Mash(double seconds)
    {
        for (var end = Now + seconds; Now < end;)
        {
            Input.Set(Buttons[random.Next(Buttons.Length)], random.Next(2) == 0);
            Input.Set(random.Next(2) == 0 ? Key.One : Key.Two, random.Next(30) == 0);
            if (random.Next(8) == 0)
            {
                Input.LeftStick = random.Next(5) == 0 ? Vector2.Zero : RandomDirection();
                Input.RightStick = RandomDirection() * random.NextSingle();
            }

            yield return Wait.RealSeconds(0.1f * random.NextSingle());
        }

        yield return Respawn();
    }

    public static void LetGo()
    {
        Input.LeftStick = Input.RightStick = Vector2.Zero;
        GameDriver.Release(Key.One, Key.Two);
        foreach (var button in Buttons)
        {
            Input.Set(button, false);
        }
    }

    public static IEnumerator Tap(PadButton button)
    {
        Input.Set(button, true);
        yield return Wait.RealSeconds(0.06f);
        Input.Set(button, false);
    }

    private static IEnumerator Until(Func<bool> condition, double seconds)
    {
        for (var end = Now + seconds; !condition() && Now < end;)
        {
            yield return null;
        }
    }

    /// <summary>The left stick points the way as it is seen on the screen, the right one brings the camera round.</summary>
    private void Steer(Vector2 direction)
    {
        var view = Runtime.Current.Cameras.Output.Forward;
        var angle = Maths.SignedAngle(view.Flat(), direction.ToVector3(), Maths.Up);
        var (sine, cosine) = MathF.SinCos(angle * Maths.DegreesToRadians);
        Input.LeftStick = new Vector2(sine, cosine);
        Input.RightStick = new Vector2(Math.Clamp(angle / 25f, -1f, 1f), view.Y < SteepestView ? 0.4f : 0f);
    }

    /// <summary>Waits for a tell, gets out of its way, and strikes only while the boss stands open.</summary>
    private IEnumerator Duel(IUnit boss, Vector2 direction)
    {
        var pool = Runtime.Current.Scenes.FindAll<PoisonField>()
            .Where(static field => field.Trigger.IsEnabled)
            .Select(field => Position - field.Object.Position.ToHorizontalVector2())
            .Where(static away => away.Length() < Spills.Radius).Cast<Vector2?>().FirstOrDefault();
        var (toward, threat) = (direction.Normalized(), boss.State.Threat);
        var around = new Vector2(toward.Y, -toward.X);
        LetGo();
        if (FindShot() is < 9f and var gap)
        {
            if (gap < _alertness)
            {
                _alertness = random.Next(6) == 0 ? 2f : 6f;
                yield return Tap(Jump);
            }
        }
        else if (pool is { } away)
        {
            Steer(away + around * 0.1f);
        }
        else if (boss.IsOpen() || (threat == 0f && !player.Hero.State.InBattle.Value))
        {
            Steer(direction);
            yield return direction.Length() < 7f ? Tap(Strike) : null;
        }
        else if (threat > 0f || player.Hero.State.Attributes.Has(UnitAttributesUtility.JustSpawned))
        {
            Steer(KeepToGround(direction.Length() < 5f ? around - toward : around, boss));
            yield return FindAttacker() is null ? null : Tap(Dodge);
        }

        yield return Wait.Seconds(0.08f);
    }

    /// <summary>Whose blow he dodges now. He judges its time by how fast the danger sign grows, and now and then he is late.</summary>
    private IUnit? FindAttacker()
    {
        foreach (var enemy in player.Service<IActiveEnemyProvider>().AliveEnemies)
        {
            var threat = enemy.State.Threat;
            if (threat < UnitUtils.MinimalThreat)
            {
                _signs.Remove(enemy);
            }
            else if (!_signs.TryGetValue(enemy, out var sign))
            {
                _signs[enemy] = (Now, double.PositiveInfinity);
            }
            else if (double.IsPositiveInfinity(sign.Dodge) && threat > (1f + UnitUtils.MinimalThreat) / 2f)
            {
                var surprise = random.Next(6) == 0 ? ReactionTime : 0;
                _signs[enemy] = sign with { Dodge = Math.Max(sign.Seen + ReactionTime, Now + (Now - sign.Seen) - DodgeLead + surprise) };
            }
            else if (Now >= sign.Dodge)
            {
                // Again, should the sign stay.
                _signs[enemy] = sign with { Dodge = Now + 0.45 };
                return enemy;
            }
        }

        return null;
    }

    /// <summary>How far away the nearest shot is that flies toward him.</summary>
    private float FindShot()
    {
        var nearest = float.PositiveInfinity;
        foreach (var shot in Runtime.Current.Scenes.FindAll<Projectile>())
        {
            var offset = (player.Position - shot.Object.Position).Flat();
            if (Vector3.Dot(offset.Normalized(), shot.Object.Forward) > 0.85f)
            {
                nearest = MathF.Min(nearest, offset.Length());
            }
        }

        return nearest;
    }

    private IEnumerator DodgeAside(IUnit attacker)
    {
        var offset = attacker.Body.Position.ToHorizontalVector2() - Position;
        Steer(KeepToGround(new Vector2(offset.Y, -offset.X), attacker));
        return Tap(Dodge);
    }

    private PadButton ChooseAttack() =>
        UsesAllSkills && random.Next(4) == 0 ? Extras[random.Next(Extras.Length - (CanSwing ? 1 : 0))] : Strike;

    private IEnumerator StepAside()
    {
        LetGo();
        yield return Wait.Seconds(0.1f);
        Input.LeftStick = RandomDirection();
        yield return Tap(Jump);
        yield return Wait.Seconds(1f);
    }

    private Vector2 RandomDirection()
    {
        var (sine, cosine) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(sine, cosine);
    }

    /// <summary>The nearest enemy, but generators first: they shield the others.</summary>
    public IUnit? FindEnemy(float within = 60f) => player.Service<IActiveEnemyProvider>().AliveEnemies
        .Where(enemy => enemy.Health.Normalize > 0f && UnitUtils.DistanceBetweenCenters(enemy, player.Hero) < within)
        .MinBy(enemy => (!IsGenerator(enemy), UnitUtils.DistanceBetweenCenters(enemy, player.Hero)));

    /// <summary>Turns a dodge until it no longer leads off the boss's roof.</summary>
    private Vector2 KeepToGround(Vector2 offset, IUnit boss)
    {
        const float Reach = 9f;
        for (var turn = 0; turn < 8; turn++)
        {
            var turned = Vector2.Transform(offset.Normalized(), Matrix3x2.CreateRotation(turn * MathF.PI / 4f));
            var goal = (Position + turned * Reach).ToVector3().WithY(MathF.Min(player.Position.Y, boss.Body.Position.Y));
            if (Runtime.Current.Navigation.TryFindNearest(goal, 2.5f, NavAreas.All, out _))
            {
                return turned;
            }
        }

        return offset;
    }

    private static bool IsGenerator(IUnit enemy) => enemy.State.Attributes.Has(UnitAttributesUtility.StaticUnit);
}
