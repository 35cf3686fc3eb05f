using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Heroes;

/// <summary>One tab of the hero screen, which shows its views while it is selected.</summary>
public sealed class TabButtonView : Component
{
    private TabState? _currentState;
    private bool _isUpgradeIndicatorEnabled;

    public event Action<TabButtonView>? Selected;

    public enum TabType
    {
        Details = 0,
        Skills = 1,
        Gadgets = 2,
        Skins = 3,
    }

    public enum TabState
    {
        Selected = 0,
        Available = 1,
        Locked = 2,
        Soon = 3,
    }

    public required TabType Type { get; init; }

    public required Button Button { get; init; }

    public required Label Label { get; init; }

    public required SceneObject NewUpdatesLabel { get; init; }

    public SceneObject? SoonLabel { get; init; }

    public required IReadOnlyList<Style> Styles { get; init; }

    public required IReadOnlyList<SceneObject> ChildViews { get; init; }

    public TabState State
    {
        get => _currentState ?? TabState.Available;
        set
        {
            if (_currentState == value)
            {
                return;
            }

            _currentState = value;
            foreach (var view in ChildViews)
            {
                view.IsActive = value == TabState.Selected;
            }

            SoonLabel?.IsActive = value == TabState.Soon;
            Button.IsInteractable = value is TabState.Selected or TabState.Available;
            Label.Color = GetStyle(value).Color;
            SetUpgradeIndicatorEnable(_isUpgradeIndicatorEnabled);
        }
    }

    public Style GetStyle(TabState state) => Styles.First(style => style.State == state);

    public void SetUpgradeIndicatorEnable(bool isEnabled)
    {
        _isUpgradeIndicatorEnabled = isEnabled;
        NewUpdatesLabel.IsActive = isEnabled && State == TabState.Available;
    }

    protected override void OnCreated() => Button.Clicked += () => Selected?.Invoke(this);

    /// <summary>The label's look in one state.</summary>
    public sealed record Style(TabState State, Color Color);
}
