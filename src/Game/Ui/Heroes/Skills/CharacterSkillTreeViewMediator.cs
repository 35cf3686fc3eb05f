using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Services.Reporting;
using State = Skyline.Ui.Heroes.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Runs the skill tree of the selected hero.</summary>
public sealed class CharacterSkillTreeViewMediator(
    ICharacterSkillService skillService,
    ICharacterProvider characterProvider,
    ViewCharacterSelectionProvider selection,
    SkillTreeServices services) : SkillTreeViewMediatorBase(skillService, selection, services)
{
    private readonly ICharacterSkillService _skillService = skillService;

    protected override SkillTreeViewModel GetSkillTreeViewModel(SkillsScreenViewModel screen) => screen.CharacterSkillTreeViewModel;

    protected override IReadOnlyList<SkillSlot> GetRootSkills(string ownerId) => _skillService.GetRootSkills(new CharacterId(ownerId));

    protected override bool CheckSkillOwnerId(string ownerId) => characterProvider.GetObtained().Any(hero => hero.Id == ownerId);

    protected override State GetUpgradeState(Skill skill) => characterProvider.Find(skill.Id)! switch
    {
        { IsOwned: false } => skill.IsObtained ? State.Lent : State.LentHero,
        var hero when skill.IsObtained && !hero.OwnsSkill(skill.Id) => State.Lent,
        _ => base.GetUpgradeState(skill),
    };

    protected override void OnSkillObtained(SkillId skillId)
    {
        _skillService.Obtain(skillId);
        var hero = characterProvider.Find(skillId)!;
        Analytics.SkillUnlocked(hero.Id, skillId, hero.Skills.Count, Analytics.SkillPurchaseScreenType.Heroes, "", isPaidByAd: false);
    }
}
