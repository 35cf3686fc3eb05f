using Skyline.Engine.Debugging;
using Skyline.Presentation.Input;
using Skyline.Services.Reporting;
using Skyline.Utilities;

namespace Skyline.Debugging;

/// <summary>Frees the pointer while the debug panel is open, and reports its opening and closing.</summary>
public sealed class DebugPanelVisibilityMonitor(DebugPanel panel, IInputFocus inputFocus) : INeedInitialize
{
    public void Initialize() => panel.VisibilityChanged += OnVisibilityChanged;

    private void OnVisibilityChanged(bool isVisible)
    {
        if (isVisible)
        {
            inputFocus.AddModal(panel);
        }
        else
        {
            inputFocus.RemoveModal(panel);
        }

        Analytics.DebugPanelVisibilityChanged(isVisible);
    }
}
