using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Utilities.Haptics;

/// <summary>Vibrates when the button on its object is clicked.</summary>
public sealed class VibrateButton : Component
{
    public static void Play() => HapticPlayback.Play(VibrateType.Pop);

    protected override void OnCreated() => Object.Require<Button>().Clicked += Play;
}
