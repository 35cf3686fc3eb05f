/*
 * Tells whether a sequence still runs or how it ended.
 */
namespace Skyline.Engine.Sequences;

public enum SequenceState
{
    /// <summary>
    /// Must stay the zero value, as a new sequence does not set its state.
    /// </summary>
    Running,
    Done,
    Stopped,
    Failed,
}
