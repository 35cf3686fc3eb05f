/*
 * Writes bound skill data into the elements of a SkillSheet, for panels such as SkillDetailsView
 * that derive from it. Texts and icon go straight to their elements, while the still image and the
 * clip share one preview area and so restart it together.
 */
using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>The base of panels that describe a skill: its name, what it does, a preview and the keys that trigger it.</summary>
public abstract class SkillSheetView<T> : ComponentViewBase<T>
    where T : class, IViewModel
{
    public required SkillSheet Sheet { get; init; }

    public string? SkillName
    {
        set => Sheet.Name.SetKey(value);
    }

    public Sprite? SkillIcon
    {
        set => Sheet.Icon.Sprite = value;
    }

    public string? SkillDescription
    {
        set
        {
            // A skill without a description hides the element instead of leaving an empty text.
            Sheet.Description.Object.IsActive = !string.IsNullOrEmpty(value);
            Sheet.Description.SetKey(value);
        }
    }

    public Sprite? SkillPreviewImage
    {
        set
        {
            Sheet.ImagePreview.Sprite = value;
            RestartPreview();
        }
    }

    public ITemplate? SkillPreviewVideoClip
    {
        set
        {
            Sheet.VideoPreview.Clip = value;
            RestartPreview();
        }
    }

    protected void ShowCombo(IReadOnlyList<SkillComboViewModel>? steps) =>
        SkillComboView.ShowCombo(steps, Sheet.CombosParent, ComponentFactory);

    /// <summary>
    /// Runs after a change of either the image or the clip, so the two can arrive in any order. The
    /// image is first shown again if it has a sprite, since playback for the previous skill may
    /// have hidden it.
    /// </summary>
    private void RestartPreview()
    {
        Sheet.ImagePreview.Object.IsActive = Sheet.ImagePreview.Sprite is not null;
        Sheet.VideoPreview.AutoPlay(Sheet.ImagePreview);
    }
}

/// <summary>The elements of a <see cref="SkillSheetView{T}"/>.</summary>
public sealed record SkillSheet(
    Image Icon,
    LocalizedCanvasTextController Name,
    LocalizedCanvasTextController Description,
    VideoPlayer VideoPreview,
    Image ImagePreview,
    SceneObject CombosParent);
