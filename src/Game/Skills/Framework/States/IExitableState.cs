using System.Collections;

namespace Skyline.Skills.Framework.States;

/// <summary>A stretch of a skill, such as a jump or a turn.</summary>
public interface IExitableState
{
    void Exit();

    /// <summary>The sequence that carries the state out.</summary>
    IEnumerator Play();

    void Interrupt();
}
