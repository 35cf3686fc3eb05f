using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue;

/// <summary>Shows a mission's name beside the icon of its kind.</summary>
public sealed class MissionsJournalPopupView : PopupViewBase<MissionsJournalPopupViewModel>
{
    private MissionJournalRecordDetails? _record;

    public required Image MissionIcon { get; init; }

    public required Label MessageText { get; init; }

    public required TimedPanel Panel { get; init; }

    /// <summary>The language may have changed while other windows hid this one.</summary>
    protected override void OnEnabled() => Write();

    protected override void OnBind()
    {
        ViewModel.ShowRecord.AddListener(ShowRecord);
        ViewModel.HideRecord.AddListener(Panel.Hide);
    }

    protected override void OnDisposed()
    {
        ViewModel?.ShowRecord.RemoveListener(ShowRecord);
        ViewModel?.HideRecord.RemoveListener(Panel.Hide);
    }

    private void ShowRecord(MissionJournalRecordDetails record)
    {
        _record = record;
        Write();
        MissionIcon.Sprite = record.MissionIcon;
        MissionIcon.Color = record.IconColor;
        Panel.ShowFor(record.VisibilityDuration);
    }

    private void Write() => MessageText.Text = _record?.Name.Value ?? "";
}
