using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Velkar.Skills;

/// <summary>Velkar's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class VelkarSkills() : ThreadHeroSkills("Velkar", reach: 16f)
{
    /// <summary>Quick fists, in fours.</summary>
    public override ComboAttackSkillModel Attack { get; } = Combos.Create(
        "Velkar", reach: new(12f) { Run = 6f }, leapDamage: 9f,
        [ComboHits.Light(0, 6f, 0), ComboHits.Light(1, 7f, 1), ComboHits.Light(2, 8f, 2), ComboHits.Final(3, 14f)],
        [ComboHits.Light(1, 7f, 0), ComboHits.Light(2, 8f, 2), ComboHits.Light(5, 8f, 3), ComboHits.Final(7, 14f)]);

    public VelkarGadgets Gadgets { get; } = new();

    public WeaponInteractionSkillModel Interaction { get; } = new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.Interaction,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Light,
        SearchConfig = TargetSearches.NobodyOnTheGround(),
        PickUpStrangeWeapon = true,
        PickUpAnimation = Triggers.PickUp,
        DropForce = 3f,
        DropVerticalForce = 0.6f,
    };

    protected override ActiveSkillModel[] GadgetMoves => [Threads.Shot, Gadgets.Turret];

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                .. BasicSkills,
                HeroSkills.Decode("WebShot", Threads.Specials.AirStrike),
                HeroSkills.Decode("WeaponInteraction", [Interaction], HeroSkills.Raise("Club", StatsUtility.BASE_DAMAGE, 5f)),
                .. Threads.Decode(movePrefix: ""),
                .. Gadgets.Decode(Threads.Shot),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            // A button has the first icon of its family: his thread shot and his turret share one.
            ResourcesList =
            [
                new(Gadgets.Turret, SkillIcons.Gadget()), .. BasicIcons, new(Interaction, SkillIcons.Club()),
                new(Gadgets.Knuckles, VelkarIcons.Knuckles()),
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                .. BasicButtons,
                HeroSkills.Button(SkillFamilies.Interaction, Interaction),
            ],
            SkillInterruptors = [.. Interruptions],
            SkillRunsAsSequence = [.. FollowUps],
        },
    };
}
