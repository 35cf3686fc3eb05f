namespace Skyline.Guidance.Tutorials.Skills;

/// <summary>Runs the skill tutorials during a mission.</summary>
public interface ISkillTutorialController
{
    void Start();

    /// <summary>Fails the running sequence.</summary>
    void Stop();
}
