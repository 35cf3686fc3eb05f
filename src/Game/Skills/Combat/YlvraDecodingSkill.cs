using System.Collections;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat;

/// <summary>Keeps a shielded unit busy at a panel until something interrupts it.</summary>
public sealed class YlvraDecodingSkill(
    IUnit unit,
    YlvraDecodingSkillModel data,
    IConfigProviderService configProviderService,
    IAssetDatabase assetDatabase,
    IGameObjectFactory gameObjectFactory)
    : AbstractActiveSkill<YlvraDecodingSkillModel>(unit, data, configProviderService)
{
    private SceneObject? _panel;

    protected override void OnUse(ButtonState buttonState)
    {
        var template = assetDatabase.GetGameObject(Data.DecodingPanelAssetId);
        _panel = gameObjectFactory.Instantiate(template, UnitBody.Transform!.Rotation, injectDependencies: false);
        _panel.Position = UnitBody.Position;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Data.PlayBeginAnimation)
        {
            yield return StartTrigger(Data.BeginAnimation);
        }

        Unit.CombatManager.PassiveSkills.Add(Data.ShieldPassiveSkill);
        Unit.Animator.SetTrigger(Data.LoopAnimation);
    }

    protected override void FinalizeSkill()
    {
        _panel?.Destroy();
        _panel = null;
        Unit.CombatManager.PassiveSkills.Remove(Data.ShieldPassiveSkill);
        Unit.Animator.InterruptToIdle();
    }
}
