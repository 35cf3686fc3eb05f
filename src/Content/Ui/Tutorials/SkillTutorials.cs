using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;
using Skyline.Guidance.Tutorials.Conditions.Play;
using Skyline.Guidance.Tutorials.Conditions.Progress;
using Skyline.Guidance.Tutorials.Conditions.Screens;
using Skyline.Guidance.Tutorials.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units.Attributes;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>The hints that teach the courier's skills as each first becomes useful.</summary>
public static class SkillTutorials
{
    /// <summary>The least seconds that a hint for everybody stays, so that a player who already presses its key still sees it.</summary>
    private const float ReadingTime = 1.5f;

    /// <summary>The seconds for which a hint that is due waits for the next moment in which it is of use, and holds up all others.</summary>
    private const float Delay = 10f;

    public static SkillTutorialConfiguration Create() => new() { TutorialSequences = [.. CreateLessons().Select(CreateSequence)] };

    /// <summary>In order of priority.</summary>
    internal static IReadOnlyList<SkillLesson> CreateLessons()
    {
        var fighting = new PlayerHasAnyAttributeCondition(UnitAttributesUtility.InBattle);
        var travelling = new PlayerHasNotAnyAttributeCondition(UnitAttributesUtility.InBattle, UnitAttributesUtility.InDelivery);
        var never = new OrCondition();
        var delivering = new PlayerHasAnyAttributeCondition(UnitAttributesUtility.InDelivery);
        var standing = new PlayerHasNotAnyAttributeCondition([.. UnitAttributesUtility.AirAttributes]);

        // Where the hero sense reaches a chest: on the long way to the fifth mission, or later in the park.
        var isNearChest = new OrCondition(
            new IsPlayerInRangeToPointCondition(Places.Corner(District.Business, 42), 60f),
            new IsPlayerInRangeToPointCondition(Places.LindenPark, 40f));
        return
        [
            new("Strike", SkillFamilies.Attack, Runs<ComboAttackSkill>())
            {
                // It also tells of combos, which few players find by just striking.
                While = [fighting], When = [standing], KnownWhile = null, Quiet = 0f, Patience = 30f,
            },
            new("Dodge", SkillFamilies.Evade, Runs<EvadeSkill>())
            {
                While = [fighting], When = [standing], KnownWhile = [fighting], Quiet = 3f, Patience = 12f,
            },
            new("Gadget", SkillFamilies.Gadget, Runs<WebShotSkill>()) { While = [fighting], When = [HasTarget<WebShotSkill>()] },
            new("Weapon", SkillFamilies.Interaction, Runs<WeaponInteractionSkill>())
            {
                While = [fighting], When = [IsReady<WeaponInteractionSkill>()],
            },
            new("Finisher", SkillFamilies.Ultimate, Runs<FatalitySkill>())
            {
                // With nobody left in reach, the key would do nothing.
                While = [fighting, IsReady<FatalitySkill>()],
            },
            new("Launch", SkillFamilies.Attack, Runs<AirLauncherSkill>())
            {
                IsHeld = true, While = [fighting], When = [new CampaignLevelGreaterCondition(4), HasTarget<AirLauncherSkill>()],
            },
            new("ThreadStrike", SkillFamilies.Special, Runs<WebSkillLauncher>())
            {
                While = [fighting], When = [new CampaignLevelGreaterCondition(5), IsReady<WebSkillLauncher>()],
            },
            new("Zip", SkillFamilies.WebZip, Runs<WebZipSkill>())
            {
                // It speaks of the mark at which a zip would end, so it comes and goes with that.
                While = [delivering, IsReady<WebZipSkill>()], KnownWhile = [delivering], Quiet = 0f, Patience = 60f,
            },
            new("HeroSense", InputActions.HeroSense, never)
            {
                // The HUD reads this key itself, so the hint goes by time, and everybody gets it once. It also goes with the chest: whoever
                // swings past would press the key in vain.
                While = [travelling, isNearChest, new IsChestSensedCondition()], When = [new CampaignLevelGreaterCondition(4)],
                KnownWhile = null, Quiet = 0f,
            },
            new("Swing", SkillFamilies.WebSwing, new PlayerHasAnyAttributeCondition(UnitAttributesUtility.WebSwinging))
            {
                // The first delivery begins some steps from its first ring, past which a swing would carry him.
                IsHeld = true, While = [travelling], When = [new CampaignLevelGreaterCondition(3)], Quiet = 3f, Patience = 12f,
            },
        ];
    }

    private static IsActiveSkillRunning Runs<T>() where T : IActiveSkill => new(typeof(T).Name);

    private static IsActiveSkillAvailable IsReady<T>() where T : IActiveSkill => new(typeof(T).Name);

    private static IsActiveSkillAvailable HasTarget<T>() where T : IActiveSkill => new(typeof(T).Name) { IsUnitTargetRequired = true };

    private static SkillTutorialConfiguration.TutorialSequence CreateSequence(SkillLesson lesson)
    {
        ITutorialCondition[] stay = [.. PlaysVelkar(), .. lesson.While];
        var isRead = new WaitFromStepActivationCondition(ReadingTime);
        ITutorialCondition isOfUse = new AndCondition([.. stay, .. lesson.When]);
        ITutorialAction[] hide = [new StopAnimationAction(lesson.Name), new DisableGameObjectAction(lesson.Name)];
        return new()
        {
            Name = lesson.Name,

            // Whoever does it unasked starts the lesson by that, and has already completed it.
            CompletionConditions = lesson.KnownWhile is null ? [lesson.Done, isRead] : [lesson.Done],
            Steps =
            [
                new()
                {
                    Name = "Opportunity",
                    ActivationConditions = lesson.KnownWhile is { } known
                        ? [new OrCondition(isOfUse, new AndCondition([lesson.Done, .. known, .. PlaysVelkar()]))]
                        : [isOfUse],
                },
                new()
                {
                    Name = "Quiet",
                    ActivationConditions = [.. stay, new NotCondition(new WaitFromStepActivationCondition(lesson.Quiet + Delay))],
                    CompletionConditions = [new WaitFromStepActivationCondition(lesson.Quiet), isOfUse],
                },
                new()
                {
                    Name = "Hint",
                    ActivationConditions = stay,
                    ActivateActions = [new EnableGameObjectAction(lesson.Name), new PlayAnimationAction(lesson.Name, SkillHints.Clip)],
                    CompletionConditions = [new OrCondition(lesson.Done, new WaitFromStepActivationCondition(lesson.Patience))],
                },
                new() { Name = "Read", CompletionConditions = [isRead] },
            ],
            FailActions = hide,
            CompleteActions = hide,
        };
    }

    private static ITutorialCondition[] PlaysVelkar() =>
    [
        new GameObjectActiveCondition(TutorialTargetObjectTag.MainScreen, isActive: true),
        new CharacterSquadSelectedCondition(new CharacterId("Velkar")),
        new PlayerHasNotAnyAttributeCondition([.. UnitAttributesUtility.DeadAttributes, UnitAttributesUtility.CinematicPlaying]),
    ];
}
