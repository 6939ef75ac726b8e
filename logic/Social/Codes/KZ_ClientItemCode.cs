namespace Lanterns.Logic;

/// <summary>Exchanges a code from a card or a letter for presents.</summary>
public sealed class KZ_ClientItemCode() : KZ_Client("use_gift_code")
{
    private static readonly JsonFields<KZ_ClientItemCode> Fields = new(Shared<KZ_ClientItemCode>())
    {
        { "giftUID", static (client, value) =>
            {
                client.deletedGiftUID = value.Int;
                Data.DeleteGift(value.Int);
            }
        },
        { "newItemCount", static (client, value) => client.newItemCount = value.Int },
        { "newMoney", static (_, value) => Data.playerData.playerMoney = value.Int },
        { "newMagicStone", static (_, value) => Data.playerData.magicStone = value.Int },
        { "newFreeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int },
        { "newFriendPoint", static (_, value) => Data.playerData.friendPoint = value.Int },
        { "newCharacter", static (_, value) =>
            {
                foreach (Json character in value.Objects)
                {
                    Data.StoreNewCharacter(Data.ParseCharDataJSONObject(character, new()));
                }
            }
        },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Int },
        { "newGacha", static (_, value) => Data.systemItem.gachaTicket = value.Int },
        { "newStamina", static (_, value) => Data.systemItem.staminaTicket = value.Int },
        { "newContinue", static (_, value) => Data.systemItem.continueTicket = value.Int },
        { "newEnergy", static (_, value) => Data.systemItem.energyTicket = value.Int },
        { "newQuest", static (_, value) => Data.systemItem.questTicket = value.Int },
    };

    /// <summary>What the code gave.</summary>
    public KZ_Gift gift = new();
    public int deletedGiftUID;
    public int newItemCount;

    /// <summary>The game has to go back to its title.</summary>
    public bool isBackToTitle;

    public void Execute(string code, int process) => SendRequest(body => body.Add("code", code).Add("process", process));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        gift = Data.ParseGiftJSONObject(reply, new());
        isBackToTitle = result && SupportKeys.Apply(reply);
        if (gift.itemID > 0)
        {
            Data.UpdateItemCount(gift.itemID, newItemCount);
        }
    }
}
