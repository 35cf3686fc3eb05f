using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Webs;
using Skyline.Skills.Combat.Summons;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Skills;

/// <summary>An empty crossing in which a test stages one move after another, as a coroutine that yields once a frame.</summary>
internal sealed class SkillArena(GameDriver player)
{
    private const float FarthestMove = 150f;

    private readonly List<IUnit> _enemies = [];
    private Vector3? _start;

    public static Vector3 Center => GameDriver.Plan.Streets[0].To.Position.ToVector3();

    public IUnit Hero => player.Hero;

    public float EnemyHealth => _enemies.Sum(static enemy => enemy.Health.Normalize);

    public int Strands => ((MathWebSpawner)player.Service<IWebSpawner>()).Webs.Count;

    public static Func<bool> Run(IEnumerable script)
    {
        IEnumerator? frames = null;
        return () => !(frames ??= Flatten(script).GetEnumerator()).MoveNext();
    }

    public static IEnumerable Seconds(float seconds) => Until(static () => false, seconds);

    /// <summary>Gives up silently after so many real seconds.</summary>
    public static IEnumerable Until(Func<bool> condition, float seconds)
    {
        for (var frame = 0; frame < seconds / Scenario.FrameTime && !condition(); frame++)
        {
            yield return null;
        }
    }

    public static IEnumerable Push(PadButton button, float seconds = 0.05f)
    {
        Runtime.Current.Input.Set(button, true);
        yield return Seconds(seconds);
        Runtime.Current.Input.Set(button, false);
        yield return Seconds(0.05f);
    }

    /// <summary>Changes to a hero, who is hired if need be.</summary>
    public IEnumerable Become(string hero)
    {
        var (squad, id) = (player.Service<IHeroesSquadService>(), new CharacterId(hero));
        if (squad.Members.All(member => member.CharacterId != id))
        {
            player.Hire(id);
        }

        squad.TrySelectMember(id);
        yield return Until(() => player.HeroName == hero && player.HasControl, 5f);
        Assert.Equal(hero, player.HeroName);
    }

    public static IEnumerable Mash(PadButton button, float seconds) =>
        Enumerable.Range(0, (int)(seconds * 10f)).Select(_ => Push(button));

    /// <summary>Removes the enemies and puts the hero back, healthy, rested and without focus.</summary>
    public IEnumerable Reset()
    {
        _start ??= player.Position;
        RemoveEnemies();
        player.Service<ISummonsManager>().DestroyAll();
        yield return Until(() => player.Skill == "" && Hero.CanUseSkill && Hero.CanMove && Hero.State.IsOnGround, 5f);
        Hero.Weapons.DropCurrentWeapon(destroy: true, default, startTriggers: true);
        Hero.State.ReceiveHealth(1000);
        Hero.State.SpendAttackPower(1000f);
        Hero.CombatManager.ActiveSkills.AllSkills.ToList().ForEach(static skill => skill.Reset());
        player.Teleport(Center, Maths.Forward);
        yield return Seconds(0.1f);
    }

    public void RemoveEnemies()
    {
        foreach (var enemy in _enemies.Where(static enemy => enemy.IsExist))
        {
            enemy.CombatManager.EnemyProvider.DisableEnemy(enemy.Body.Transform!.Require<EnemyController>());
            enemy.Body.Destroy();
        }

        _enemies.Clear();
    }

    /// <summary>An enemy that stands still and faces the hero.</summary>
    public IUnit Spawn(UnitId kind, float ahead, float right = 0f) => Spawn(kind, Center + new Vector3(right, 0f, ahead));

    public IUnit Spawn(UnitId kind, Vector3 position)
    {
        _enemies.Add(player.SpawnEnemy(kind, position, -Maths.Forward));
        return _enemies[^1];
    }

    /// <summary>Whether he is far from the place where he was, from the crossing and from where his mission puts him.</summary>
    public bool IsHeroLost(Vector3 before) =>
        new[] { before, Center, _start ?? Center }.All(position => Vector3.Distance(player.Position, position) > FarthestMove);

    public void LiftHero(float height = 4f)
    {
        player.Teleport(Center + Maths.Up * height, Maths.Forward);
        Hero.Body.Move(Maths.Up * 0.01f);
    }

    public void StandBeforeHighWall()
    {
        var wall = GameDriver.Plan.Buildings.Where(static house => house.Height > 60f).Select(static house => house.Volumes[0].Area)
            .MinBy(static area => area.DistanceTo(Center.ToHorizontalVector2()))!;
        player.Teleport(new Vector3(wall.Center.X, Center.Y + 0.3f, wall.MinZ - 2f), Maths.Forward);
    }

    public IEnumerable PerchOnLedge()
    {
        var ledge = GameDriver.Plan.Ledges.Where(static ledge => ledge.Length > 20f)
            .MinBy(static ledge => Vector3.Distance(ledge.Position, Center));
        player.Teleport(ledge.Position, Vector3.Transform(Maths.Forward, Maths.Euler(0f, ledge.Heading, 0f)));
        Hero.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
        yield return Seconds(0.4f);
    }

    private static IEnumerable Flatten(IEnumerable script)
    {
        foreach (var step in script)
        {
            foreach (var frame in step is IEnumerable inner ? Flatten(inner) : new object?[1])
            {
                yield return frame;
            }
        }
    }
}
