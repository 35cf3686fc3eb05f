using Skyline.Engine.Scenes;
using Skyline.Engine.Windows.Controls;

namespace Skyline.Utilities.Haptics;

/// <summary>Lets the player feel each click of the button on its object.</summary>
public sealed class VibrateButton : Component
{
    public static void Play() => HapticPlayback.Play(VibrateType.Pop);

    protected override void OnCreated() => Object.Require<Button>().Clicked += Play;
}
