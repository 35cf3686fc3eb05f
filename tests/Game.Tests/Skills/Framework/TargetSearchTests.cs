using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework.Search;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Tests.Skills.Framework;

public sealed class TargetSearchTests : UnitTest
{
    private readonly StubUnit _hero;
    private readonly List<IUnit> _enemies = [];

    public TargetSearchTests()
    {
        _hero = NewUnit();
        _hero.CombatManager = Dummy.Of<ICombatManager>((nameof(ICombatManager.EnemyAround), _enemies));
    }

    [Theory]
    [InlineData(false, "near ahead far")]
    [InlineData(true, "near far")]
    public void Near_targets_ahead_come_first_and_hidden_ones_never(bool isWalled, string expected)
    {
        Enemy("far", new Vector3(0f, 0f, 9f));
        Enemy("behind", new Vector3(0f, 0f, -3f));
        Enemy("ahead", new Vector3(3f, 0f, 5f));
        Enemy("near", new Vector3(0f, 0f, 4f));
        Enemy("too far", new Vector3(0f, 0f, 11f));
        if (isWalled)
        {
            Block(new Vector3(1.5f, 0f, 2.5f), new Vector3(1f, 6f, 0.2f));
        }

        Assert.Equal(expected, string.Join(' ', Search(60f).GetUnits().Select(unit => unit!.DeathSound)));
    }

    [Theory]
    [InlineData(SearchDirection.None, "")]
    [InlineData(SearchDirection.Forward, "ahead")]
    [InlineData(SearchDirection.Backward | SearchDirection.Right | SearchDirection.Forward, "ahead right behind")]
    public void A_solid_finds_who_is_inside_it_side_by_side(SearchDirection sides, string expected)
    {
        Enemy("behind", new Vector3(0f, 0f, -3f));
        Enemy("right", new Vector3(4f, 0f, 1f));
        Enemy("between", new Vector3(3f, 0f, 3f));
        Enemy("ahead", new Vector3(0f, 0f, 3f));
        Enemy("too far", new Vector3(0f, 0f, 5.5f));
        Enemy("too near", new Vector3(0f, 0f, 0.5f));
        var scanner = new MeshVolumeScanner(new MeshScanVolumeConfig
        {
            Direction = sides, AvailableDistance = new Vector2(1f, 5f), EllipseSegments = 4, CloseEllipse = Vector2.One,
            FarEllipse = new Vector2(2f),
        });

        Assert.Equal(expected, string.Join(' ', scanner.GetTargets(_hero, _enemies).Select(unit => unit.DeathSound)));
    }

    private void Enemy(string name, Vector3 position)
    {
        var enemy = NewUnit(position, UnitType.Enemy);
        enemy.DeathSound = name;
        Dummy.Set(enemy.Body, nameof(IUnitBody.ColliderCenter), position);
        _enemies.Add(enemy);
    }

    private UnitSearcher Search(float angle) => new(
        _hero,
        new SearchUnitConfig
        {
            TargetsCount = (0, 9),
            UnitConditions = AttributeConditions.IsAlive,
            TargetConditions = AttributeConditions.IsAlive,
            ScanMethod = VolumeScanMethod.Angle,
            AngleScanVolumeConfig = new AngleScanVolumeConfig
            {
                AvailableDistance = new Vector2(0f, 10f), HorizontalViewAngle = angle, VerticalViewAngle = 90f,
            },
        },
        new TargetsSearchConfig { AngleFactor = Curve.Linear((0f, 0f), (1f, 0.5f)) });
}
