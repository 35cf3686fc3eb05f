namespace Skyline.Engine.Sequences;

/// <summary>How far a sequence has come.</summary>
public enum SequenceState
{
    Running,
    Done,
    Stopped,
    Failed,
}
