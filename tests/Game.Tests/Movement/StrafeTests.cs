/*
 * Checks in a full fight stage which way a hero faces when he shoots webs while running sideways.
 * The one test runs twice with the same steps, and only the forced battle attribute differs. It
 * adds a web shot to a spawned hero, uses it, holds the D key for 0.6 seconds and then compares
 * his facing with the direction to the enemy.
 */
using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Tests.Combat;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

public sealed class StrafeTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hero_who_shoots_webs_on_the_run_faces_his_target_only_in_a_fight(bool isInBattle)
    {
        using var stage = new FightFixture();
        Dummy.Set(stage.Get<ICameraManager>().PlayerCamera, nameof(IThirdPersonCamera.Forward), Vector2.UnitY);
        var hero = stage.SpawnHero();
        var enemy = stage.SpawnEnemy(ThugDefinition.Red, new Vector3(0f, 0f, 10f));
        stage.Play(1f);
        // The shot's animation is stretched tenfold, so the shot is still the running skill when
        // the asserts come, 0.6 seconds after its use.
        var shot = hero.CombatManager.ActiveSkills.Add(new WebShotSkillModel
        {
            Key = "RunningShot",
            SkillFamily = "RunningShot",
            UseButtonTrigger = ButtonState.Tap,
            AllowRun = true,
            SearchConfig = TargetSearches.Around(20f),
            ShootAnimation = Triggers.Attack[0],
            ShootAnimationDurationScale = 10f,
        });
        if (isInBattle)
        {
            hero.State.Attributes.TryApply(UnitAttributesUtility.ForceInBattle);
        }

        Assert.True(shot.IsAvailable("RunningShot", ButtonState.Tap));
        shot.Use(ButtonState.Tap);
        stage.Get<IInputFocus>().SetBattleScreenShown(true);
        Runtime.Current.Input.Set(Key.D, true);
        stage.Play(0.6f);

        // The direction is measured after the run, because running sideways has changed the angle
        // at which the enemy stands.
        var toEnemy = (enemy.Body.Position - hero.Body.Position).Flat();
        Assert.Same(shot, hero.CombatManager.ActiveSkills.RunningSkill);
        Assert.True(hero.Body.HorizontalVelocity.X > 5f, $"{hero.Body.HorizontalVelocity}");
        Assert.Equal(isInBattle, Maths.Angle(hero.Body.Forward, toEnemy) < 5f);
    }
}
