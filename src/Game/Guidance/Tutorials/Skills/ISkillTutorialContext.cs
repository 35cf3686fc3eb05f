namespace Skyline.Guidance.Tutorials.Skills;

/// <summary>What conditions may know about the running skill tutorial.</summary>
public interface ISkillTutorialContext
{
    /// <summary>The real time, in seconds, at which the current step started.</summary>
    float CurrentStepActivationTimestamp { get; }
}
