namespace Skyline.Units;

/// <summary>What a unit was doing at one moment, for snapshots and logs.</summary>
public sealed class DebugInfo
{
    public string BodyPosition = "";
    public string BodyVelocity = "";
    public State CharacterState = new();
    public string[] Attributes = [];
    public string? CurrentMoveTactic;
    public ActiveSkill[] ActiveSkills = [];
    public ActiveReaction[] ActiveReactions = [];
    public ActiveReaction[] StoredReactions = [];

    /// <summary>The unit's transform and attributes.</summary>
    public sealed class State
    {
        public bool IsClimbing;
        public bool IsMoving;
        public bool IsSitting;
        public bool IsOnGround;
        public bool IsWallRunning;
    }

    /// <summary>A skill of the unit.</summary>
    public sealed class ActiveSkill
    {
        public string Key = "";
        public string Status = "";
    }

    /// <summary>A reaction of the unit.</summary>
    public sealed class ActiveReaction
    {
        public string Type = "";
        public string Status = "";
    }
}
