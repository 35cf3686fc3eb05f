namespace Skyline.Skills.Combat.Summons;

/// <summary>A summon that is set up from a model.</summary>
public interface IInitializableSummon<in TModel> : ISummon
{
    void Initialize(TModel model);
}
