using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Conditions;
using Skyline.Guidance.Tutorials.Conditions.Heroes;
using Skyline.Guidance.Tutorials.Conditions.Play;
using Skyline.Guidance.Tutorials.Conditions.Progress;
using Skyline.Guidance.Tutorials.Conditions.Screens;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Unlocks;
using Skyline.Units.Attributes;
using static Skyline.Guidance.Tutorials.MetaTutorialConfiguration;
using static Skyline.Guidance.Tutorials.TutorialArrowPosition;
using static Skyline.Guidance.Tutorials.TutorialTargetObjectTag;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>The ways through the screens. Only the first skill and the first reward block the rest of the screen.</summary>
public static class ScreenTutorials
{
    private const string FirstSkill = "AirCombo";
    private const string SecondGadget = "VelkarGadgetStunTurret";
    private const string FirstUpgrade = "Velkar_Gadget_WebShot_Charges";

    public static MetaTutorialConfiguration Create() => new()
    {
        TutorialSequences = [BuySkill(), LeaveHeroes(), CollectReward(), VisitChinatown(), EquipGadget(), UpgradeGadget(), TakeSkin()],
    };

    private static TutorialSequence BuySkill()
    {
        var skill = new SkillId(FirstSkill);
        var (isSelected, isMissionOn) = (new SkillSlotSelectedCondition(skill), new IsTutorialActiveCondition());
        return new()
        {
            Name = ShowUnlockFeatureScreen.TutorialName,
            ActivationConditions = [Enabled(), new CampaignLevelGreaterCondition(2)],

            // The campaign waits for this, so a player who has the skill or can't pay for it is done with a visit.
            CompletionConditions =
            [
                new OrCondition(
                    new AndCondition(Happened(TutorialEventId.VisitedHeroesScreenBeforeTutorial), new HasSkillCondition(skill)),
                    new AndCondition(
                        Happened(TutorialEventId.VisitedHeroesScreenAfterTutorial), new NotCondition(new CanLevelUpSkillCondition(skill)))),
            ],
            Steps =
            [
                Step(
                    HeroesButton, BottomRight, [Shown(MainScreen), new NotCondition(isMissionOn)], until: Shown(HeroesScreen),
                    blocks: true),

                // After a restart of the game the next mission is on already.
                Step(HeroesButton, BottomRight, [Shown(MainScreen), isMissionOn, HasTime()], until: Shown(HeroesScreen)),
                Step(HeroSkillTree, Bottom, [Shown(HeroesScreen)], until: Shown(HeroSkillTree), blocks: true),
                Step(SkillSlot, Bottom, [Shown(HeroSkillTree)], until: isSelected, blocks: true, FirstSkill),
                Step(SkillLevelUpButton, Left, [Shown(HeroSkillTree), isSelected], until: new HasSkillCondition(skill), blocks: true),
                Step(HeroSlot, Right, [Shown(HeroesScreen)], until: new CharacterSlotIndexSelectedCondition(0, false), blocks: true),
            ],
        };
    }

    private static TutorialSequence LeaveHeroes()
    {
        var visited = Happened(TutorialEventId.VisitedHeroesScreenAfterTutorial);
        return new()
        {
            Name = "LeaveHeroesScreen",
            ActivationConditions = [Enabled(), visited, Shown(HeroesScreen)],
            CompletionConditions = [visited, Shown(MainScreen), Hidden(HeroesScreen)],
            Steps =
            [
                Step(HeroesScreenBackButton, BottomRight, [], until: Hidden(HeroesScreen)),
                Step(SkillDetailsView, BottomRight, [], until: Hidden(SkillDetailsView)),
            ],
        };
    }

    private static TutorialSequence CollectReward()
    {
        var collected = new DistrictProgressionRewardLevelGreaterCondition(0);
        return new()
        {
            Name = "BusinessProgressionReward",
            ActivationConditions =
                [Enabled(), Happened(TutorialEventId.StartBusinessProgressionTutorial), new CanCollectDistrictProgressionRewardCondition()],
            CompletionConditions = [collected],
            Steps =
            [
                Step(ProgressionButton, BottomRight, [Shown(MainScreen), HasTime()], until: Shown(ProgressionScreen)),
                Step(
                    ProgressionReward,
                    Right,
                    [
                        Shown(ProgressionReward), Happened(TutorialEventId.ShowBusinessProgressionRewardsTutorial),
                        new DistrictProgressionViewTypeCondition(DistrictId.Business),
                    ],
                    until: collected,
                    blocks: true,
                    "1"),
            ],
        };
    }

    private static TutorialSequence VisitChinatown()
    {
        var started = Happened(TutorialEventId.StartChinatownProgressionTutorial);
        var isShown = new DistrictProgressionViewTypeCondition(DistrictId.Chinatown);
        return new()
        {
            Name = "ChinatownProgression",
            ActivationConditions =
                [Enabled(), started, new DistrictProgressionIsUnlockedCondition(DistrictId.Chinatown), Shown(ProgressionHeaderButton)],
            CompletionConditions = [started, isShown],
            Steps = [Step(ProgressionHeaderButton, Bottom, [], until: isShown)],
        };
    }

    private static TutorialSequence EquipGadget()
    {
        var gadget = new GadgetId(SecondGadget);
        var (isSelected, isEquipped) = (new GadgetSlotSelectedCondition(gadget), new IsGadgetEquippedCondition(gadget));
        return new()
        {
            Name = "EquipGadget",
            ActivationConditions = [.. OnCouriersScreen(), new CanGadgetEquipCondition(gadget)],
            CompletionConditions = [new OrCondition(isEquipped, new DistrictProgressionLevelGreaterCondition(DistrictId.Business, 6))],
            Steps =
            [
                Step(GadgetSelectView, Bottom, [], until: Shown(GadgetSelectView)),
                Step(GadgetSlot, Bottom, [Shown(GadgetSelectView)], until: isSelected, parameter: SecondGadget),
                Step(GadgetEquipButton, Left, [Shown(GadgetSelectView), isSelected], until: isEquipped),
            ],
        };
    }

    private static TutorialSequence UpgradeGadget()
    {
        var upgrade = new SkillId(FirstUpgrade);
        var isBought = new HasSkillCondition(upgrade);
        return new()
        {
            Name = "UpgradeGadget",
            ActivationConditions =
            [
                .. OnCouriersScreen(), Shown(GadgetSelectView), new GadgetSlotSelectedCondition(new GadgetId("VelkarGadgetWebShot")),
                new CanLevelUpSkillCondition(upgrade),
            ],
            CompletionConditions = [new OrCondition(isBought, new HasSkillCondition(new SkillId("Velkar_Gadget_WebShot_Duration")))],
            Steps =
            [
                Step(GadgetUpgradeButton, Top, [], until: isBought),
                Step(GadgetLevelUpButton, Left, [Shown(GadgetLevelUpButton)], until: isBought),
            ],
        };
    }

    private static TutorialSequence TakeSkin() => new()
    {
        Name = "TakeSkin",
        ActivationConditions = [.. OnCouriersScreen(), new CanObtainCharacterSkinGoalCondition()],
        CompletionConditions = [new HasNonDefaultSkinCondition()],
        Steps =
        [
            Step(SkinSelectView, Bottom, [], until: Shown(SkinSelectView)),
            Step(SkinSlot, Left, [Shown(SkinSelectView)], until: new HasNonDefaultSkinCondition()),
        ],
    };

    private static TutorialStep Step(
        TutorialTargetObjectTag target,
        TutorialArrowPosition side,
        ITutorialCondition[] when,
        ITutorialCondition until,
        bool blocks = false,
        string parameter = "") => new()
        {
            HighlightObject = target,
            ArrowPosition = side,
            ActivationConditions = when,
            CompletionConditions = [until],
            IsPointActive = blocks,
            StringParameter = parameter,
        };

    private static ITutorialCondition[] OnCouriersScreen() =>
        [Enabled(), Shown(HeroesScreen), new CharacterSelectedCondition(new CharacterId("Velkar"))];

    private static HasBlockingTutorialFeatureCondition Enabled() => new(isEnabled: true);

    /// <summary>In a fight or a race, nobody has time for a lesson that can wait.</summary>
    private static PlayerHasNotAnyAttributeCondition HasTime() => new(UnitAttributesUtility.InBattle, UnitAttributesUtility.InDelivery);

    private static TutorialEventExistCondition Happened(TutorialEventId tutorialEvent) => new(tutorialEvent);

    private static GameObjectActiveCondition Shown(TutorialTargetObjectTag tag) => new(tag, isActive: true);

    private static GameObjectActiveCondition Hidden(TutorialTargetObjectTag tag) => new(tag, isActive: false);
}
