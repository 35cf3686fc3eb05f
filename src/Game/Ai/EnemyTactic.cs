namespace Skyline.Ai;

/// <summary>The kind of movement tactic that a behaviour state asks for.</summary>
public enum EnemyTactic
{
    Spawning,
    Wait,
    ReadyToAttack,
    Attack,
    SearchingForTarget,
    TargetFound,
    TargetLost,
    LookAround,
    BackToSpawnPoint,
    Afraid,
}
