using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>One of the skills that a random skill reward may turn out to be.</summary>
public sealed class DistrictProgressionSkillRewardView : Component
{
    public event Action<DistrictProgressionSkillRewardView>? OnClickAction;

    public required Button Button { get; init; }

    public required Image Icon { get; init; }

    public required SceneObject Highlight { get; init; }

    public string? TitleKey { get; private set; }

    public ITemplate? VideoClip { get; private set; }

    public void SetData(Sprite icon, ITemplate? videoClip, string titleKey)
    {
        Icon.Sprite = icon;
        VideoClip = videoClip;
        TitleKey = titleKey;
    }

    /// <summary>Switches the highlight; the slot itself stays.</summary>
    public void SetActive(bool isActive) => Highlight.IsActive = isActive;

    protected override void OnCreated() => Button.Clicked += () => OnClickAction?.Invoke(this);
}
