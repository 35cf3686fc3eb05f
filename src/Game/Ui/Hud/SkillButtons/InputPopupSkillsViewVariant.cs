/*
 * Fills one button layout with the current skills and switches its buttons on and off together.
 * AddSkill binds each model to a free prepared button for its family, or else builds a new view in
 * an empty slot. Each view it used goes into _skills, which ClearSlots disposes and empties, while
 * HidePreparedButtons unbinds the fixed buttons so that AddSkill can take them again.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>One layout of the skill buttons: prepared buttons for known families, and slots for the others.</summary>
public sealed class InputPopupSkillsViewVariant : Component
{
    private readonly List<SkillInputView> _skills = [];

    public IReadOnlyList<SkillButtonPrepared> PreparedButtons { get; init; } = [];

    public IReadOnlyList<Element> SlotsForSkills { get; init; } = [];

    /// <summary>Includes prepared buttons that are not in use: they may be bound to the next hero.</summary>
    private IEnumerable<SkillInputView> AllButtons =>
        _skills.Union(PreparedButtons.SelectMany(static entry => new[] { entry.Button, entry.AdditionalButton }).OfType<SkillInputView>());

    public void ClearSlots()
    {
        _skills.ForEach(static skill => skill.Dispose());
        _skills.Clear();
        // The children are copied to an array first, because destroying a button can change the
        // collection being read.
        foreach (var button in SlotsForSkills.SelectMany(static slot => slot.Object.Children).ToArray())
        {
            button.Destroy();
        }
    }

    public void HidePreparedButtons()
    {
        foreach (var (_, button, additionalButton) in PreparedButtons)
        {
            button.IsVisible = false;
            button.Dispose();
            additionalButton?.IsVisible = false;
            additionalButton?.Dispose();
        }
    }

    public void AddSkill(IComponentViewFactory factory, SkillInputViewModel model)
    {
        var family = model.Action.Value;
        // A bound button is passed over, so a second skill of the same family takes the next
        // matching entry or, failing that, a slot.
        if (PreparedButtons.FirstOrDefault(entry => entry.SkillFamily.Contains(family) && !entry.Button.IsBound) is { } prepared)
        {
            _skills.Add(prepared.Button);
            prepared.Button.Bind(model);
            prepared.AdditionalButton?.Bind(model);
            return;
        }

        var slot = SlotsForSkills.FirstOrDefault(static slot => slot.Object.Children.Count == 0)
            ?? throw new InvalidOperationException($"The layout '{Object.Name}' has no free slot for the skill family '{family}'.");
        _skills.Add((SkillInputView)factory.Build(model, slot.Object, useDi: true));
    }

    public void SetAllButtonsEnabled() => SetInteractable(AllButtons, true);

    public void SetAllButtonsDisabled() => SetInteractable(AllButtons, false);

    /// <summary>
    /// Only enables: other buttons keep their state, so call SetAllButtonsDisabled first to leave
    /// just these families on. IsBound is checked because an unbound button still holds its last
    /// Action.
    /// </summary>
    public void SetButtonsEnabled(IReadOnlyList<string> families) =>
        SetInteractable(AllButtons.Where(button => button.IsBound && families.Contains(button.Action)), true);

    public void ResetButtons()
    {
        foreach (var button in AllButtons)
        {
            button.Release();
        }
    }

    private static void SetInteractable(IEnumerable<SkillInputView> buttons, bool isInteractable)
    {
        foreach (var button in buttons)
        {
            button.IsInteractable = isInteractable;
        }
    }
}
