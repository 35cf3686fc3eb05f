using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Holds while a skill is selected in a hero's or a gadget's tree.</summary>
public sealed class SkillSlotSelectedCondition(SkillId skillId) : TutorialCondition
{
    private IWindowModelsFactory _models = null!;

    [Inject]
    public void Construct(IWindowModelsFactory models) => _models = models;

    protected override bool Check() =>
        _models.Build<SkillsScreenViewModel>(asSingle: true).SkillNodes.FirstOrDefault(static node => node.IsSelected.Value) is { } selected
        && selected.SkillId.Value == skillId;
}
