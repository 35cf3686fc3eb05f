using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Missions;

namespace Skyline.Content.Missions.Defences;

/// <summary>What happens while a defence goes on, each at a share (0..1) of its time.</summary>
internal sealed class DefenceCues(params IReadOnlyList<(float Share, Action Act)> cues) : Component
{
    private DefendObjectMissionPopupViewModel _defence = null!;
    private int _next;

    [Inject]
    public void Construct(IWindowProvider windows) => _defence = windows.GetPopup<DefendObjectMissionPopupViewModel>(asSingle: true);

    protected override void OnFrame()
    {
        if (_defence.DefendMissionActivated.Value && _next < cues.Count
            && _defence.TimeLeft.Value >= cues[_next].Share * _defence.Duration.Value)
        {
            cues[_next++].Act();
        }
    }
}
