using System.Collections;

namespace Skyline.Skills.Framework.States;

/// <summary>One state of a skill, such as a jump or a rotation.</summary>
public interface IExitableState
{
    void Exit();

    /// <summary>The coroutine that runs the state.</summary>
    IEnumerator Play();

    void Interrupt();
}
