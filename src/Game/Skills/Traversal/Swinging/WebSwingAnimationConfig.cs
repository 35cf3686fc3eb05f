namespace Skyline.Skills.Traversal.Swinging;

/// <summary>One way to hang on a strand, and the hands that it suits.</summary>
public sealed record WebSwingAnimationConfig(
    string AnimatorTriggerKey, int AnimatorTriggerId, bool CanBeUsedForLeftHand, bool CanBeUsedForRightHand);
