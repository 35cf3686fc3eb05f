using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Shows a skill's icon and name with its looping preview, or a still image where it has none.</summary>
public sealed class SkillPreviewView : ComponentViewBase<SkillPreviewViewModel>
{
    public required SkillIconView SkillIconView { get; init; }

    public required LocalizedCanvasTextController Name { get; init; }

    /// <summary>Null where the window describes the skill itself.</summary>
    public LocalizedCanvasTextController? Description { get; init; }

    public required VideoPlayer VideoPreview { get; init; }

    public required Image ImagePreview { get; init; }

    public string? SkillName
    {
        set => Name.SetKey(value);
    }

    public string? SkillDescription
    {
        set => Description?.SetKey(value);
    }

    public Sprite? SkillPreviewImage
    {
        set
        {
            ImagePreview.Object.IsActive = value is not null;
            ImagePreview.Sprite = value;
        }
    }

    public ITemplate? SkillPreviewVideoClip
    {
        set
        {
            VideoPreview.Clip = value;
            VideoPreview.AutoPlay(ImagePreview);
        }
    }

    protected override void OnBind() => SkillIconView.Bind(ViewModel.SkillIconViewModel);
}
