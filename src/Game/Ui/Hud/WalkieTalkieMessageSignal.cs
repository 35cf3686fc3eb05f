using Skyline.Localization;

namespace Skyline.Ui.Hud;

/// <summary>Shows what somebody says over the radio.</summary>
public readonly record struct WalkieTalkieMessageSignal(LocalizedFrase? Author, LocalizedFrase Message, float Duration);
