using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue;

/// <summary>Shows a mission's name beside the icon of its kind.</summary>
public sealed class MissionsJournalPopupView : PopupViewBase<MissionsJournalPopupViewModel>
{
    public required Image MissionIcon { get; init; }

    public required Label MessageText { get; init; }

    public required TimedPanel Panel { get; init; }

    protected override void OnBind() => ViewModel.ShowRecord.AddListener(ShowRecord);

    protected override void OnDisposed() => ViewModel?.ShowRecord.RemoveListener(ShowRecord);

    private void ShowRecord(MissionJournalRecordDetails record)
    {
        MessageText.Text = record.Name;
        MissionIcon.Sprite = record.MissionIcon;
        MissionIcon.Color = record.IconColor;
        Panel.ShowFor(record.VisibilityDuration);
    }
}
