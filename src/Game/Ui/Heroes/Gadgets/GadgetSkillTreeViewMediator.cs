using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Services.Reporting;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>Runs the upgrade tree of the selected gadget; what the gadget does from the start is not part of it.</summary>
public sealed class GadgetSkillTreeViewMediator(
    IGadgetSkillService skillService,
    IGadgetProvider gadgetProvider,
    IViewCharacterSelectionProvider characterSelection,
    ViewGadgetSelectionProvider gadgetSelection,
    GadgetsAnalyticProvider analytics,
    SkillTreeServices services) : SkillTreeViewMediatorBase(skillService, gadgetSelection, services)
{
    private readonly IGadgetSkillService _skillService = skillService;
    private readonly ViewGadgetSelectionProvider _gadgetSelection = gadgetSelection;

    protected override SkillTreeViewModel GetSkillTreeViewModel(SkillsScreenViewModel screen) =>
        screen.GadgetSelectViewModel.GadgetUpgradeViewModel.SkillTreeViewModel;

    protected override IReadOnlyList<SkillSlot> GetRootSkills(string ownerId) =>
        [.. gadgetProvider.Find(new GadgetId(ownerId))!.DefaultSkills.SelectMany(_skillService.GetChildSkills)];

    protected override bool CheckSkillOwnerId(string ownerId) => gadgetProvider.Find(new GadgetId(ownerId)) is not null;

    protected override void OnSkillObtained(SkillId skillId)
    {
        _skillService.Obtain(skillId);
        var (hero, gadget) = (characterSelection.SelectedCharacterId, _gadgetSelection.SelectedGadgetId!);
        Analytics.GadgetUpgraded(hero, gadget, skillId, analytics.OpenedGadgetUpgradeAmount(hero, gadget));
    }
}
