using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Areas;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Conditions;
using Skyline.Units.Detection;

namespace Skyline.Tests.Units.Detection;

public sealed class ObstaclesDetectorTests : UnitTest
{
    [Theory]
    [InlineData(1.4f, true)]
    [InlineData(1.6f, false)]
    public void A_wall_ahead_is_detected_within_the_ray_length(float distance, bool isFelt)
    {
        Wall(Vector3.UnitZ * distance);
        Assert.Equal(isFelt, NewDetector().HasWallForward(out _));
    }

    [Fact]
    public void To_run_along_the_wall_ahead_goes_before_the_left_and_the_left_before_the_right()
    {
        var detector = NewDetector();
        Assert.False(detector.IsAvailableWallRunning().Found);

        Wall(Vector3.UnitX * 1.2f);
        Assert.Equal(-Vector3.UnitX, detector.IsAvailableWallRunning().Hit.Normal);
        Wall(-Vector3.UnitX * 1.2f);
        Assert.Equal(Vector3.UnitX, detector.IsAvailableWallRunning().Hit.Normal);
        Wall(Vector3.UnitZ * 1.2f);
        Assert.Equal(-Vector3.UnitZ, detector.IsAvailableWallRunning().Hit.Normal);
    }

    [Fact]
    public void During_a_jump_off_a_wall_only_the_one_ahead_counts()
    {
        var detector = NewDetector();
        Wall(Vector3.UnitX * 1.2f);
        detector.Unit.State.Attributes.TryApply(UnitAttributesUtility.WallRunningJump);
        Assert.False(detector.IsAvailableWallRunning().Found);
    }

    [Fact]
    public void Entering_an_area_starts_its_actions()
    {
        var skill = Dummy.Of<IActiveSkill>();
        var model = new Trick();
        var condition = new UnitAttributesCondition { AttributesCondition = new AttributesCondition { Attribute = new("Moving") } };
        var action = new UnitDetectorAreaSkillAction { LaunchCondition = condition, StopAllSkills = true, SkillModel = model };
        var area = new SceneObject("Area");
        area.Add(new UnitDetectorAreaCollider { EnterActions = new UnitDetectorAreaActions { Actions = [action, action] } });
        var detector = NewDetector();
        var skills = Dummy.Of<IActiveSkillsManager>(
            (nameof(IActiveSkillsManager.Get), Dummy.Of<IActiveSkill>()), (nameof(IActiveSkillsManager.Add), skill));
        Dummy.Set(detector.Unit.CombatManager, nameof(ICombatManager.ActiveSkills), skills);

        Dummy.Raise(detector.Unit.Body, nameof(IUnitBody.CollisionEnterInvoked), area);
        Assert.Equal("", Dummy.Calls(skills));

        detector.Unit.State.Attributes.TryApply(UnitAttributesUtility.Moving);
        Dummy.Raise(detector.Unit.Body, nameof(IUnitBody.CollisionEnterInvoked), area);
        Assert.StartsWith("InterruptAll() Get(", Dummy.Calls(skills));
        Assert.StartsWith("Use(None", Dummy.Calls(skill));
    }

    private ObstaclesDetector NewDetector()
    {
        var detector = new ObstaclesDetector
        {
            Settings = new ObstaclesDetectorSettings
            {
                WallsLayer = UnitUtils.EnvironmentLayers, WallMinimalHeight = 1f, WallRayLength = 2f,
            },
        };
        NewUnit(parts: detector);
        return detector;
    }

    /// <summary>A wall half a metre thick.</summary>
    private void Wall(Vector3 center) => Block(center.WithY(1f), new Vector3(1f));

    private sealed class Trick : ActiveSkillModel
    {
        public override IActiveSkill CreateSkill(IUnit unit, Container container) => throw new NotSupportedException();
    }
}
