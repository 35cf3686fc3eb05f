using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Tests.Skills.Framework;

public sealed class TestSkillModel : ActiveSkillModel
{
    public float Duration { get; init; } = 0.2f;

    /// <summary>Whether new input may cut the skill.</summary>
    public bool IsLoose { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new TestSkill(unit, this);
}

/// <summary>Does nothing for a while and notes its hooks.</summary>
public sealed class TestSkill(IUnit unit, TestSkillModel data)
    : AbstractActiveSkill<TestSkillModel>(unit, data, Dummy.Of<IConfigProviderService>())
{
    private readonly List<string> _story = [];

    public string Told => string.Join(' ', _story);

    /// <summary>How long its button had been down.</summary>
    public float Seconds { get; private set; }

    public override bool TryContinue(ButtonState buttonState)
    {
        _story.Add($"{buttonState}");
        return false;
    }

    protected override void InitializeParameters(object[] args) => Seconds = args is [float seconds, ..] ? seconds : 0f;

    protected override void OnUse(ButtonState buttonState)
    {
        _story.Add("used");
        CanBeInterrupted = Data.IsLoose;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Data.Duration > 0f)
        {
            yield return Wait.Seconds(Data.Duration);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill() => _story.Add("finalized");
}
