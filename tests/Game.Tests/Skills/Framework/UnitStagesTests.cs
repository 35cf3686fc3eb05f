using System.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework.Passive;
using Skyline.Tests.Combat;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Tests.Skills.Framework;

public sealed class UnitStagesTests
{
    private const string Boss = "City_Baton_Jock";

    private static readonly UnitAttribute Calm = UnitAttributesUtility.IgnoreKnockDown;
    private static readonly UnitAttribute Angry = UnitAttributesUtility.ForceInBattle;

    [Fact]
    public void An_enemy_trades_the_skills_of_one_stage_for_those_of_the_next_and_is_safe_meanwhile()
    {
        using var stage = new FightFixture();
        stage.Get<IUnitsDatabase>().Get(new(Boss)).BehaviourConfig!.Stages.AddRange([Stage(1f, 0.5f, Calm), Stage(0.5f, 0f, Angry)]);
        var boss = stage.SpawnEnemy(Boss, Vector3.Zero);
        var most = boss.State.Health.Value;

        Assert.Equal((0, true, false, false), After(most / 2, seconds: 1f));
        Assert.Equal((1, false, false, true), After(most / 2 - 1, seconds: 0.2f));
        Assert.Equal((1, false, true, false), After(most / 2 - 1, seconds: 1f));
        Assert.Equal((0, true, false, false), After(most, seconds: 0.2f));
        Assert.Empty(stage.Errors);

        (int Stage, bool IsCalm, bool IsAngry, bool IsSafe) After(int health, float seconds)
        {
            boss.State.SetHealth(health);
            stage.Play(seconds);
            var attributes = boss.State.Attributes;
            return (
                boss.State.HealthStage, attributes.Has(Calm), attributes.Has(Angry), attributes.Has(UnitAttributesUtility.Invulnerable));
        }
    }

    private static UnitStage Stage(float upper, float lower, UnitAttribute attribute) => new()
    {
        HealthBorders = new Vector2(upper, lower),
        EnableStageAnimation = new AnimatorTriggerInfo("Attack", 8),
        PassiveSkills = [new AddAttributesModel { Key = $"{attribute}", Attributes = [attribute] }],
    };
}
