namespace Skyline.Ui.Heroes.Skills;

/// <summary>The hero or gadget whose skill tree is shown.</summary>
public interface IViewSkillOwnerSelectionProvider
{
    event Action<string?>? SkillOwnerSelected;

    string? SelectedSkillOwnerId { get; }
}
